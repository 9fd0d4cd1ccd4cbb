import type { hiddenTabStyle as native } from "./hiddenTabStyle";

/** Keeps the Tab key from reaching controls on inactive pages. */
export const hiddenTabStyle = { visibility: "hidden" } as object satisfies typeof native;
