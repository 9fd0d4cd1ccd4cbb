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
 * Each open layer adds the element that had the focus before the layer opened. The topmost layer's element comes first.
 * When a layer closes, the focus returns to the first element that can still get it.
 */
const PreviousFocusContext = createContext<readonly HTMLElement[]>([]);

/** Returns false if the element was removed, or is in a dialog that has closed. */
const canFocus = (element: HTMLElement) => element.isConnected && element.closest("dialog")?.open !== false;

/** Uses the `dialog` element, which keeps the focus inside. */
export function ModalLayer({ label, isOpen, onBack, children }: ModalLayerProps) {
  const dialogRef = useRef<HTMLDialogElement>(null);
  const handleBack = useEffectEvent(onBack);
  /** For each layer that contains this one, the element that had the focus before that layer opened. */
  const elementsFocusedBeforeOuterLayers = useContext(PreviousFocusContext);
  const [previouslyFocusedElements] = useState(() => [
    document.activeElement as HTMLElement,
    ...elementsFocusedBeforeOuterLayers,
  ]);

  useLayoutEffect(() => {
    const dialog = dialogRef.current;
    if (!dialog || !isOpen) return previouslyFocusedElements.find(canFocus)?.focus({ preventScroll: true });
    const elementToFocus = dialog.contains(document.activeElement) ? (document.activeElement as HTMLElement) : dialog;
    dialog.showModal();
    elementToFocus.focus();
    return () => dialog.close();
  }, [isOpen, previouslyFocusedElements]);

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
      <PreviousFocusContext value={previouslyFocusedElements}>{children}</PreviousFocusContext>
    </dialog>
  );
}
