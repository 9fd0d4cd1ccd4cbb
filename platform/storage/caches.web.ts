import type { clearCaches as native } from "./caches";

/** A browser clears its cache by itself. */
export const clearCaches = (async () => undefined) satisfies typeof native;
