import type { hiddenTab as onPhones } from "./hiddenTab";

/** A page that only lies under another one would still be reached by the keyboard. */
export const hiddenTab = { visibility: "hidden" } as object satisfies typeof onPhones;
