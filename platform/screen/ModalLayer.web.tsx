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

/**
 * For each layer around the current one, the element that had the focus when that layer opened. Innermost layer first.
 */
const OpenersContext = createContext<readonly HTMLElement[]>([]);

/** Returns false if the element was removed, or is in a dialog that has closed. */
const canFocus = (opener: HTMLElement) => opener.isConnected && opener.closest("dialog")?.open !== false;

/** Uses the `dialog` element, which keeps the focus inside. */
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
    // Listen on the document: text inputs stop the event, and after a form is submitted, no element has the focus.
    const onKeyDown = (event: KeyboardEvent) => {
      const isTopmost = [...document.querySelectorAll("dialog[open]")].at(-1) === dialogRef.current;
      if (event.key !== "Escape" || event.isComposing || !isTopmost) return;
      event.preventDefault(); // otherwise, the browser closes the dialog itself
      handleBack();
    };
    document.addEventListener("keydown", onKeyDown, true);
    return () => document.removeEventListener("keydown", onKeyDown, true);
  }, []);

  // Some mobile browsers fire `cancel` for the back gesture.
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
