import type { TranslateFunction } from "./TextKey";
import { i18n } from "./i18n";

/**
 * For code outside of components. Components need `useTranslation()`, or they keep the old texts after a language
 * change.
 */
export const t: TranslateFunction = i18n.t;
