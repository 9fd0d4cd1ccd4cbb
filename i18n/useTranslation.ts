import { useSyncExternalStore } from "react";

import { memoise } from "../data/utilities/memoise";
import type { TranslateFunction } from "./TextKey";
import { i18n } from "./i18n";
import type { Language } from "./languages";

function subscribe(listener: () => void) {
  i18n.on("languageChanged", listener);
  return () => i18n.off("languageChanged", listener);
}

/** Returns a different `t` for each language, so that components re-render when the language changes. */
const getTranslation = memoise((language: Language) => ({
  t: i18n.getFixedT(language) as TranslateFunction,
  language,
}));

export const useTranslation = () => getTranslation(useSyncExternalStore(subscribe, () => i18n.language as Language));
