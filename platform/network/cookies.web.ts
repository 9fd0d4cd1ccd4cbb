import type { clearCookies as phoneSide } from "./cookies";

/** A browser keeps each site's to itself. */
export const clearCookies = (async () => undefined) satisfies typeof phoneSide;
