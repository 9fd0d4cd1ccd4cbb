import type { emptyCaches as phoneSide } from "./caches";

/** A browser clears its cache by itself. */
export const emptyCaches = (async () => undefined) satisfies typeof phoneSide;
