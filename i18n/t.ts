import type { TranslateFunction } from "./TextKey";
import { i18n } from "./i18n";

/** For code outside components. Components need `useTranslation`, so that they re-render when the language changes. */
export const t: TranslateFunction = i18n.t;
