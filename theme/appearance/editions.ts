import type { Language } from "../../i18n/languages";

/** Kestoria's editions, one per language. `name` is the language's name, written in that language. */
export const editions = {
  en: { id: "kesto_en", language: "en", name: "English", label: "Kestoria English" },
  hi: { id: "kesto_hi", language: "hi", name: "हिंदी", label: "Kestoria Hindi" },
} as const satisfies Record<Language, Readonly<Record<string, string>>>;

export const editionList = Object.values(editions);
/** Id of an edition, such as "kesto_en". */
export type Edition = (typeof editionList)[number]["id"];
