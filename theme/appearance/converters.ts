// Only exported for other projects that import this code. This app uses `parseServiceValue` instead.

import { lookUp } from "../../data/utilities/lookUp";

type ServerValue = string | null | undefined;

/**
 * Creates a function that converts a setting's value on the preferences server to the one that `operations.ts` expects.
 */
const createConverter =
  <Value>(valuesByServerName: Readonly<Record<string, Value>>, fallback: Value) =>
  (serverValue?: ServerValue) =>
    lookUp(valuesByServerName, serverValue?.toLowerCase()) ?? fallback;

/** Returns the index of the colour mode. */
export const getCurrColorIndex = createConverter({ dark: 0, light: 1, system: 2 }, 1);
export const getCurrColorLabel = createConverter({ dark: "Dark", light: "Light", system: "System" }, "Light");
/** Returns the label of the colour-blindness filter, not an index. */
export const getCurrAccessColorIndex = createConverter(
  { protanopia: "Protanopia", deuteranopia: "Deuteranopia", tritanopia: "Tritanopia" },
  "none",
);
/** Returns the label of the setting for reduced motion. */
export const getCurrRemoveMotionLabel = createConverter({ enabled: "Yes", disabled: "No", system: "system" }, "No");
/** Returns true if the dyslexia-friendly font is on, false if it is off, or "system". */
export const getCurrDyslexiaStatus = createConverter<boolean | "system">(
  { enabled: true, disabled: false, system: "system" },
  false,
);
/** Returns the index of the text size in `textSizes`. */
export const getCurrFontSize = createConverter({ small: 0, medium: 1, large: 2 }, 1);
