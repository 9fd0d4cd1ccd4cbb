import type { getListWindowSize as native } from "./getListWindowSize";

/**
 * Large enough to render the whole home screen before the user scrolls, because browsers can't scroll while rows
 * render.
 */
export const getListWindowSize = (() => 24) satisfies typeof native;
