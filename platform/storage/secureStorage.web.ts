import type { TextStorage } from "./secureStorage";

/** A browser has none. */
export const secureStorage = null satisfies TextStorage | null;
