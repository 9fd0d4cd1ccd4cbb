import type { scrollToFocusProps as native } from "./scrollToFocusProps";

/** Browsers are content when an edge of it shows. */
export const scrollToFocusProps = {
  onFocus({ target }) {
    const reached = target as unknown as HTMLElement;
    if (reached.matches(":focus-visible")) reached.scrollIntoView({ block: "nearest", inline: "nearest" });
  },
} satisfies typeof native;
