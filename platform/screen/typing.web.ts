import type { typing as native } from "./typing";

/** Browsers don't report a keyboard, so the focused element decides. */
export const typing = {
  isActive: () => Boolean(document.activeElement?.matches("input:not([type=checkbox]), textarea")),
  subscribe(listener) {
    const eventTypes = ["focusin", "focusout"];
    eventTypes.forEach((type) => document.addEventListener(type, listener));
    return () => eventTypes.forEach((type) => document.removeEventListener(type, listener));
  },
} satisfies typeof native;
