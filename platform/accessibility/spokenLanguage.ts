/** Makes the screen reader use the voice of this language for a text or control. Android ignores it. */
export const getLanguageProps = (language: string): object => ({ accessibilityLanguage: language });

/** Does nothing on phones. In browsers, sets the language of the page, which decides the voice of the screen reader. */
export const setPageLanguage = (_: string): void => undefined;
