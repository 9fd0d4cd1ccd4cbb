import type { scrollToFocusProps as native } from "./scrollToFocusProps";

/** Scrolls the whole control into view. Browsers already stop when one of its edges is visible. */
export const scrollToFocusProps = {
  onFocus({ target }) {
    const control = target as unknown as HTMLElement;
    if (control.matches(":focus-visible")) control.scrollIntoView({ block: "nearest", inline: "nearest" });
  },
} satisfies typeof native;
