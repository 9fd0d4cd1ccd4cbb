import type { TranslateFunction } from "./TextKey";
import { i18n } from "./i18n";

/** For code outside components; these take `t` from `useTranslation()` and so follow a change of language. */
export const t: TranslateFunction = i18n.t;
