/** Goes on a text or a control whose words need that language's voice. Of phones only iPhones can be told. */
export const getLanguageProps = (language: string): object => ({ accessibilityLanguage: language });

/** Phones know the language of the app from their own settings. */
export const setPageLanguage = (_: string): void => undefined;
