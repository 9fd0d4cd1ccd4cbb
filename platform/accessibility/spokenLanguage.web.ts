import type * as native from "./spokenLanguage";

// React Native for Web calls `maximize` for each text with a `lang`. The first call is slow, so make it while the app
// starts.
setTimeout(() => new Intl.Locale("hi").maximize());

export const getLanguageProps = ((lang) => ({ lang })) satisfies typeof native.getLanguageProps;

export const setPageLanguage = ((language) => {
  document.documentElement.lang = language;
}) satisfies typeof native.setPageLanguage;
