import type { drawnAhead as onPhones } from "./drawnAhead";

/** A browser draws and scrolls in turns, so that all is drawn before anybody scrolls. Pictures wait until they are near. */
export const drawnAhead = (() => 24) satisfies typeof onPhones;
