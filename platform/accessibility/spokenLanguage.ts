/** Makes the screen reader use the voice of this language for a text or control. Android ignores it. */
export const getLanguageProps = (language: string): object => ({ accessibilityLanguage: language });

/** Sets the language of the web page. Phones use the language in their settings. */
export const setPageLanguage = (_: string): void => undefined;
