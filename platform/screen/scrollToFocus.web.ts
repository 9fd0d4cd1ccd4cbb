import type { scrollToFocus as onPhones } from "./scrollToFocus";

/** Browsers are content when an edge of it shows. */
export const scrollToFocus = {
  onFocus({ target }) {
    const reached = target as unknown as HTMLElement;
    if (reached.matches(":focus-visible")) reached.scrollIntoView({ block: "nearest", inline: "nearest" });
  },
} satisfies typeof onPhones;
