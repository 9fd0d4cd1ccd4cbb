import type { en } from "./en";

type Texts = typeof en;

/** "menu:Dark"; a text of `common` goes without its namespace as well. */
export type TextKey = { [N in keyof Texts]: `${N}:${keyof Texts[N] & string}` }[keyof Texts] | keyof Texts["common"];

export type TranslateFunction = (key: TextKey, values?: Record<string, unknown>) => string;
