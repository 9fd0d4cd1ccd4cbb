// For callers outside the app, which itself only uses `isMotionOFF` and `isFontStyleDyslexia`, and otherwise
// `chosenAppearance`.

type StoredValue = string | null | undefined;

/** Settings are saved as labels in the language that was active at the time. */
const isOneOf =
  (...labels: readonly string[]) =>
  (setting: StoredValue) =>
    Boolean(setting) && labels.includes(String(setting).toLowerCase());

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

export const isFontStyleDyslexia = (setting: StoredValue) => setting === "dyslexia";
