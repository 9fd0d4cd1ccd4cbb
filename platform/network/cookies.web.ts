import type { clearCookies as native } from "./cookies";

/** A browser keeps each site's to itself. */
export const clearCookies = (async () => undefined) satisfies typeof native;
