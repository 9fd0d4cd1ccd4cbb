// For callers outside the app: it uses `isMotionOFF` and `isFontStyleDyslexia` alone, and `chosenLook` for the rest.

type Setting = string | null | undefined;

/** Settings are kept in the word of the language in which they were chosen. */
const says =
  (...words: readonly string[]) =>
  (setting: Setting) =>
    Boolean(setting) && words.includes(String(setting).toLowerCase());

export const isMotionOFF = says("off", "ऑफ");
export const isMotionOn = says("on", "ऑन");
export const isDarkMode = says("dark", "डार्क");
export const isLightMode = says("light", "लाइट");
export const isSystemMode = says("system", "सिस्टम");
export const isProtanopia = says("protanopia");
export const isDeuteranopia = says("deuteranopia");
export const isTritanopia = says("tritanopia");
export const isFilterAuthor = says("author");
export const isFilterSection = says("section");
export const isFilterDate = says("daterange");

export const isFontStyleDyslexia = (setting: Setting) => setting === "dyslexia";
