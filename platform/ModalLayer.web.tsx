import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type CSSProperties, type KeyboardEvent } from "react";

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
export function ModalLayer({ label, onBack, children }: ModalLayerProps) {
  const place = useRef<HTMLDialogElement>(null);
  const back = useEffectEvent(onBack);
  const [opener] = useState(() => document.activeElement as HTMLElement | null);

  useLayoutEffect(() => {
    const dialog = place.current;
    if (!dialog) return;
    const first = dialog.contains(document.activeElement) ? (document.activeElement as HTMLElement) : dialog;
    dialog.showModal();
    first.focus();
    return () => {
      dialog.close();
      opener?.focus({ preventScroll: true });
    };
  }, [opener]);

  useEffect(() => {
    backKey.arm();
    return backKey.add(() => {
      back();
      return true;
    });
  }, []);

  const onKeyDown = (event: KeyboardEvent<HTMLDialogElement>) => {
    const isInFront = (event.target as Element).closest("dialog") === event.currentTarget;
    if (event.key !== "Escape" || event.nativeEvent.isComposing || !isInFront) return;
    event.preventDefault(); // the browser would close it without asking
    event.stopPropagation();
    onBack();
  };

  return (
    <dialog ref={place} aria-label={label} tabIndex={-1} onKeyDownCapture={onKeyDown} onCancel={(event) => event.preventDefault()} style={cover}>
      {children}
    </dialog>
  );
}
