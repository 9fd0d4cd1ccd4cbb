import type { hiddenTabStyle as native } from "./hiddenTabStyle";

/** A page that only lies under another one would still be reached by the keyboard. */
export const hiddenTabStyle = { visibility: "hidden" } as object satisfies typeof native;
