import type { TextStorage } from "./secureStorage";

/** Browsers have no secure storage. */
export const secureStorage = null satisfies TextStorage | null;
