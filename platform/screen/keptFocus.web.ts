import { useLayoutEffect, useRef } from "react";

import type { useKeptFocus as onPhones } from "./keptFocus";

/** Who came with the keyboard goes on from where the covering screen was opened. */
export const useKeptFocus = ((isInFront) => {
  const left = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    if (!isInFront) return;
    if (document.activeElement === document.body) left.current?.focus({ preventScroll: true });
    return () => {
      left.current = document.querySelector<HTMLElement>(":focus-visible");
    };
  }, [isInFront]);
}) satisfies typeof onPhones;
