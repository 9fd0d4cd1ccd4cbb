import { createInstance } from "i18next";

import { deviceStorage } from "../data/storage/deviceStorage";
import { setPageLanguage } from "../platform/accessibility/spokenLanguage";
import { getDeviceLanguages } from "../platform/device/getDeviceLanguages";
import { formatFlags } from "./formatFlags";
import { AVAILABLE_LANGUAGES, isLanguage } from "./languages";

const LANGUAGE_KEY = "APP_LANG";

export const i18n = createInstance();

void i18n.init({
  resources: AVAILABLE_LANGUAGES,
  defaultNS: "common",
  fallbackLng: false,
  keySeparator: false,
  interpolation: { escapeValue: false },
  showSupportNotice: false,
});
i18n.services.formatter?.add("flags", (value, language) => formatFlags(value, language) as string);
i18n.on("languageChanged", setPageLanguage);
i18n.on("languageChanged", (code) => deviceStorage.setItem(LANGUAGE_KEY, code).catch(() => undefined));

/** Ignores languages that the app doesn't support. */
export function changeLanguage(code: string | null | undefined) {
  if (isLanguage(code)) void i18n.changeLanguage(code);
}

async function getInitialLanguage() {
  const storedLanguage = await deviceStorage.getItem(LANGUAGE_KEY).catch(() => null);
  return isLanguage(storedLanguage) ? storedLanguage : (getDeviceLanguages().find(isLanguage) ?? "en");
}

/** Resolves when the initial language is set. Until then, `t` returns keys instead of texts. */
export const languageReady = getInitialLanguage().then((code) => {
  if (!i18n.language) changeLanguage(code);
});
