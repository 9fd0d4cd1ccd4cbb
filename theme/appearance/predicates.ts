// For callers outside the app, which itself only uses `isMotionOFF` and `isFontStyleDyslexia`, and otherwise
// `chosenAppearance`.

type Setting = string | null | undefined;

/** Settings are saved as labels in the language that was active at the time. */
const isOneOf =
  (...words: readonly string[]) =>
  (setting: Setting) =>
    Boolean(setting) && words.includes(String(setting).toLowerCase());

export const isMotionOFF = isOneOf("off", "ऑफ");
export const isMotionOn = isOneOf("on", "ऑन");
export const isDarkMode = isOneOf("dark", "डार्क");
export const isLightMode = isOneOf("light", "लाइट");
export const isSystemMode = isOneOf("system", "सिस्टम");
export const isProtanopia = isOneOf("protanopia");
export const isDeuteranopia = isOneOf("deuteranopia");
export const isTritanopia = isOneOf("tritanopia");
export const isFilterAuthor = isOneOf("author");
export const isFilterSection = isOneOf("section");
export const isFilterDate = isOneOf("daterange");

export const isFontStyleDyslexia = (setting: Setting) => setting === "dyslexia";
