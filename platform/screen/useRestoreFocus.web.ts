import { useLayoutEffect, useRef } from "react";

import type { useRestoreFocus as native } from "./useRestoreFocus";

export const useRestoreFocus = ((isFocused) => {
  const lastFocused = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    if (!isFocused) return;
    if (document.activeElement === document.body) lastFocused.current?.focus({ preventScroll: true });
    return () => {
      lastFocused.current = document.querySelector<HTMLElement>(":focus-visible");
    };
  }, [isFocused]);
}) satisfies typeof native;
