import { en } from "./en";
import { hi } from "./hi";

/** In the order in which they are offered. */
export const AVAILABLE_LANGUAGES = { en, hi };

export type Language = keyof typeof AVAILABLE_LANGUAGES;

export const isLanguage = (code: unknown): code is Language =>
  typeof code === "string" && Object.hasOwn(AVAILABLE_LANGUAGES, code);
