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

const dialogStyle: CSSProperties = {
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

/** For each surrounding layer, the element that had the focus when it opened. The innermost layer comes first. */
const OpenersContext = createContext<readonly HTMLElement[]>([]);

/** False for elements of a closed layer, such as a menu that closed when it opened a sheet. */
const canFocus = (opener: HTMLElement) => opener.isConnected && opener.closest("dialog")?.open !== false;

/** The `dialog` element keeps the focus inside. */
export function ModalLayer({ label, isOpen, onBack, children }: ModalLayerProps) {
  const dialogRef = useRef<HTMLDialogElement>(null);
  const handleBack = useEffectEvent(onBack);
  const parentOpeners = useContext(OpenersContext);
  const [openers] = useState(() => [document.activeElement as HTMLElement, ...parentOpeners]);

  useLayoutEffect(() => {
    const dialog = dialogRef.current;
    if (!dialog || !isOpen) return openers.find(canFocus)?.focus({ preventScroll: true });
    const elementToFocus = dialog.contains(document.activeElement) ? (document.activeElement as HTMLElement) : dialog;
    dialog.showModal();
    elementToFocus.focus();
    return () => dialog.close();
  }, [isOpen, openers]);

  useEffect(() => {
    backHandler.addHistoryEntry();
    return backHandler.add(() => {
      handleBack();
      return true;
    });
  }, []);

  useEffect(() => {
    // Listens to the document, because text inputs stop the event, and nothing has the focus after a form is submitted.
    const onKeyDown = (event: KeyboardEvent) => {
      const isTopmost = [...document.querySelectorAll("dialog[open]")].at(-1) === dialogRef.current;
      if (event.key !== "Escape" || event.isComposing || !isTopmost) return;
      event.preventDefault(); // or the browser closes the dialog itself
      handleBack();
    };
    document.addEventListener("keydown", onKeyDown, true);
    return () => document.removeEventListener("keydown", onKeyDown, true);
  }, []);

  // Browsers on some phones send the back gesture as a `cancel` event.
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
      style={dialogStyle}
    >
      <OpenersContext value={openers}>{children}</OpenersContext>
    </dialog>
  );
}
