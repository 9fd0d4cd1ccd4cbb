import { useTranslation as useLibrary } from "react-i18next";

import type { TextLookup } from "./TextKey";
import "./i18n";
import type { Language } from "./languages";

/** One object for all calls: with a new one each, the library subscribes again whenever a component is drawn. */
const options = {};

export function useTranslation() {
  const { t, i18n } = useLibrary(undefined, options);
  return { t: t as TextLookup, language: i18n.language as Language };
}
