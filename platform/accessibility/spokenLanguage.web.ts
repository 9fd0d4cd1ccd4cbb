import type * as onPhones from "./spokenLanguage";

export const spokenIn = ((lang) => ({ lang })) satisfies typeof onPhones.spokenIn;

export const setPageLanguage = ((language) => {
  document.documentElement.lang = language;
}) satisfies typeof onPhones.setPageLanguage;
