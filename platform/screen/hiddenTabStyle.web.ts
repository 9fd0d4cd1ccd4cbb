import type { hiddenTabStyle as native } from "./hiddenTabStyle";

/** Keeps the keyboard focus out of the content of inactive tabs. */
export const hiddenTabStyle = { visibility: "hidden" } as object satisfies typeof native;
