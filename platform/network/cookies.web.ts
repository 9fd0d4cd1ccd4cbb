import type { clearCookies as native } from "./cookies";

/** Web pages can't delete the cookies of other sites. */
export const clearCookies = (async () => undefined) satisfies typeof native;
