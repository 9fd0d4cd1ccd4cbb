import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type SyntheticEvent,
} from "react";

import type { ModalLayerProps } from "./ModalLayer";
import { backHandler } from "./backHandler";

const cover: CSSProperties = {
  position: "fixed",
  inset: 0,
  width: "100%",
  height: "100%",
  maxWidth: "none",
  maxHeight: "none",
  margin: 0,
  padding: 0,
  border: 0,
  outline: "none",
  overflow: "hidden",
  background: "none",
  display: "flex",
  flexDirection: "column",
};

/** What had the keyboard before each of the layers beneath opened, the nearest first. */
const Openers = createContext<readonly HTMLElement[]>([]);

/** A menu is gone by the time that the sheet closes which it opened. */
const isThere = (opener: HTMLElement) => opener.isConnected && opener.closest("dialog")?.open !== false;

/** The page's own dialog element keeps the focus inside. */
export function ModalLayer({ label, isOpen, onBack, children }: ModalLayerProps) {
  const dialogRef = useRef<HTMLDialogElement>(null);
  const back = useEffectEvent(onBack);
  const parentOpeners = useContext(Openers);
  const [openers] = useState(() => [document.activeElement as HTMLElement, ...parentOpeners]);

  useLayoutEffect(() => {
    const dialog = dialogRef.current;
    if (!dialog || !isOpen) return openers.find(isThere)?.focus({ preventScroll: true });
    const first = dialog.contains(document.activeElement) ? (document.activeElement as HTMLElement) : dialog;
    dialog.showModal();
    first.focus();
    return () => dialog.close();
  }, [isOpen, openers]);

  useEffect(() => {
    backHandler.arm();
    return backHandler.add(() => {
      back();
      return true;
    });
  }, []);

  useEffect(() => {
    // On the whole page: text fields keep their keys to themselves, and after a form is sent nothing has the focus.
    const onKeyDown = (event: KeyboardEvent) => {
      const isTopmost = [...document.querySelectorAll("dialog[open]")].at(-1) === dialogRef.current;
      if (event.key !== "Escape" || event.isComposing || !isTopmost) return;
      event.preventDefault(); // the browser would close it without asking
      back();
    };
    document.addEventListener("keydown", onKeyDown, true);
    return () => document.removeEventListener("keydown", onKeyDown, true);
  }, []);

  // Some phones send their back gesture as a cancel event.
  const onCancel = (event: SyntheticEvent) => {
    event.preventDefault();
    onBack();
  };

  return (
    <dialog
      ref={dialogRef}
      aria-label={label}
      tabIndex={-1}
      onCancel={onCancel}
      onClose={() => isOpen && dialogRef.current?.showModal()}
      style={cover}
    >
      <Openers value={openers}>{children}</Openers>
    </dialog>
  );
}
