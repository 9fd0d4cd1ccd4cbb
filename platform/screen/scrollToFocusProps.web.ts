import type { scrollToFocusProps as native } from "./scrollToFocusProps";

/** Scrolls the whole focused control into view. By default, browsers may show only a part of the control. */
export const scrollToFocusProps = {
  onFocus({ target }) {
    const control = target as unknown as HTMLElement;
    if (control.matches(":focus-visible")) control.scrollIntoView({ block: "nearest", inline: "nearest" });
  },
} satisfies typeof native;
