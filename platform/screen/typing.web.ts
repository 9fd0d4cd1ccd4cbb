import type { typing as native } from "./typing";

/** Browsers don't report a keyboard, so the focused element decides. */
export const typing = {
  isActive: () => Boolean(document.activeElement?.matches("input:not([type=checkbox]), textarea")),
  subscribe(listener) {
    document.addEventListener("focusout", listener);
    return () => document.removeEventListener("focusout", listener);
  },
} satisfies typeof native;
