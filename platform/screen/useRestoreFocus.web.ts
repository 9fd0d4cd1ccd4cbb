import { useLayoutEffect, useRef } from "react";

import type { useRestoreFocus as native } from "./useRestoreFocus";

export const useRestoreFocus = ((isScreenFocused) => {
  const lastFocusedElement = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    if (!isScreenFocused) return;
    if (document.activeElement === document.body) lastFocusedElement.current?.focus({ preventScroll: true });
    return () => {
      lastFocusedElement.current = document.querySelector<HTMLElement>(":focus-visible");
    };
  }, [isScreenFocused]);
}) satisfies typeof native;
