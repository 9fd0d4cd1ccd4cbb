import type { getListWindowSize as native } from "./getListWindowSize";

/** Rendering blocks scrolling in browsers, so render the whole list before the user scrolls. Its images load lazily. */
export const getListWindowSize = (() => 24) satisfies typeof native;
