import type * as onPhones from "./spokenLanguage";

// For each text with a language the toolkit asks for its direction, which takes long the first time.
setTimeout(() => new Intl.Locale("hi").maximize());

export const spokenIn = ((lang) => ({ lang })) satisfies typeof onPhones.spokenIn;

export const setPageLanguage = ((language) => {
  document.documentElement.lang = language;
}) satisfies typeof onPhones.setPageLanguage;
