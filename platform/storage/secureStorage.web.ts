import type { SecureStorage } from "./secureStorage";

/** A browser has none. */
export const secureStorage = null satisfies SecureStorage | null;
