import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type SyntheticEvent,
} from "react";

import { backKey } from "./backKey";
import type { ModalLayerProps } from "./ModalLayer";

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

/** The page's own dialog element keeps the focus inside. */
export function ModalLayer({ label, isOpen, onBack, children }: ModalLayerProps) {
  const place = useRef<HTMLDialogElement>(null);
  const back = useEffectEvent(onBack);
  const [opener] = useState(() => document.activeElement as HTMLElement | null);

  useLayoutEffect(() => {
    const dialog = place.current;
    if (!dialog || !isOpen) return opener?.focus({ preventScroll: true });
    const first = dialog.contains(document.activeElement) ? (document.activeElement as HTMLElement) : dialog;
    dialog.showModal();
    first.focus();
    return () => dialog.close();
  }, [isOpen, opener]);

  useEffect(() => {
    backKey.arm();
    return backKey.add(() => {
      back();
      return true;
    });
  }, []);

  useEffect(() => {
    // On the whole page: text fields keep their keys to themselves, and after a form is sent nothing has the focus.
    const onKeyDown = (event: KeyboardEvent) => {
      const isInFront = [...document.querySelectorAll("dialog[open]")].at(-1) === place.current;
      if (event.key !== "Escape" || event.isComposing || !isInFront) return;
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
      ref={place}
      aria-label={label}
      tabIndex={-1}
      onCancel={onCancel}
      onClose={() => isOpen && place.current?.showModal()}
      style={cover}
    >
      {children}
    </dialog>
  );
}
