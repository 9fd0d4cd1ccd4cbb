import { en } from "./en";
import { hi } from "./hi";

/** In the order in which users see them. Getters, so that a language's texts are only loaded when they are needed. */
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
