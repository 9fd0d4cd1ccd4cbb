import type { scrollToFocusProps as native } from "./scrollToFocusProps";

/** Browsers stop scrolling as soon as an edge of the focused control is visible. */
export const scrollToFocusProps = {
  onFocus({ target }) {
    const control = target as unknown as HTMLElement;
    if (control.matches(":focus-visible")) control.scrollIntoView({ block: "nearest", inline: "nearest" });
  },
} satisfies typeof native;
