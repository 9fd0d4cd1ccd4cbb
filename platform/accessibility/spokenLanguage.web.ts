import type * as native from "./spokenLanguage";

// For each text with a language the toolkit asks for its direction, which takes long the first time.
setTimeout(() => new Intl.Locale("hi").maximize());

export const getLanguageProps = ((lang) => ({ lang })) satisfies typeof native.getLanguageProps;

export const setPageLanguage = ((language) => {
  document.documentElement.lang = language;
}) satisfies typeof native.setPageLanguage;
