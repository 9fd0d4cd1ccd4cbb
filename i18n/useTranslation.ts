import { useSyncExternalStore } from "react";

import { memoise } from "../data/utilities/memoise";
import type { TranslateFunction } from "./TextKey";
import { i18n } from "./i18n";
import type { Language } from "./languages";

function subscribe(changed: () => void) {
  i18n.on("languageChanged", changed);
  return () => i18n.off("languageChanged", changed);
}

/** A lookup of its own for each language, so that whoever has used one draws its texts anew. */
const getTranslation = memoise((language: Language) => ({
  t: i18n.getFixedT(language) as TranslateFunction,
  language,
}));

export const useTranslation = () => getTranslation(useSyncExternalStore(subscribe, () => i18n.language as Language));
