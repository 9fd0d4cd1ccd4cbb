import { en } from "./en";
import { hi } from "./hi";

/** Languages in display order. Getters load a language's texts only when they are used. */
export const AVAILABLE_LANGUAGES = {
  get en() {
    return en;
  },
  get hi() {
    return hi;
  },
};

export type Language = keyof typeof AVAILABLE_LANGUAGES;

export const isLanguage = (code: unknown): code is Language =>
  typeof code === "string" && Object.hasOwn(AVAILABLE_LANGUAGES, code);
