import type { getListWindowSize as native } from "./getListWindowSize";

/** A browser draws and scrolls in turns, so that all is drawn before anybody scrolls. Pictures wait until they are near. */
export const getListWindowSize = (() => 24) satisfies typeof native;
