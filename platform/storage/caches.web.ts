import type { clearCaches as native } from "./caches";

/** Browsers manage their cache themselves. */
export const clearCaches = (async () => undefined) satisfies typeof native;
