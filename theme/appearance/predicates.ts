// Exported for other projects that import this code. This app only uses `isMotionOFF` and `isFontStyleDyslexia`.

type StoredValue = string | null | undefined;

/**
 * Settings are saved as labels, in the app's language at that time. So compare them with the labels in both languages.
 */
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

// Check the type of a filter in the story search.
export const isFilterAuthor = isOneOf("author");
export const isFilterSection = isOneOf("section");
export const isFilterDate = isOneOf("daterange");

export const isFontStyleDyslexia = (setting: StoredValue) => setting === "dyslexia";
