import {
  getCurrAccessColorIndex,
  getCurrColorIndex,
  getCurrColorLabel,
  getCurrDyslexiaStatus,
  getCurrFontSize,
  getCurrRemoveMotionLabel,
} from "./converters";
import { paletteName } from "./paletteName";

test.each([
  [getCurrColorIndex, { DARK: 0, light: 1, System: 2 }, 1],
  [getCurrColorLabel, { dark: "Dark", SYSTEM: "System" }, "Light"],
  [getCurrAccessColorIndex, { protanopia: "Protanopia", TRITANOPIA: "Tritanopia", none: "none" }, "none"],
  [getCurrRemoveMotionLabel, { Enabled: "Yes", disabled: "No", System: "system" }, "No"],
  [getCurrDyslexiaStatus, { enabled: true, disabled: false, system: "system" }, false],
  [getCurrFontSize, { small: 0, medium: 1, Large: 2 }, 1],
])("%p reads what the preferences server holds", (convert, values, otherwise) => {
  const read = Object.keys(values).map((sent) => [sent, convert(sent)]);
  expect(Object.fromEntries(read)).toEqual(values);
  for (const sent of [undefined, null, "", "constructor"]) expect(convert(sent)).toBe(otherwise);
});

test.each([
  ["Light", "None", "dark", "LIGHT"],
  ["Dark", null, "light", "DARK"],
  ["Dark", "none", undefined, "DARK"],
  ["Light", "Protanopia", "dark", "PROTANOPIA"],
  ["डार्क", "ड्यूटेरोनोनोपिया", "light", "DEUTERANOPIADARK"],
  ["System", "Tritanopia", "dark", "TRITANOPIADARK"],
  ["सिस्टम", "टाइट्रोनोपिया", "light", "TRITANOPIA"],
  ["System", "डिफ़ॉल्ट रंग", "dark", "DARK"],
  ["System", "Tritanopia", undefined, undefined],
  [null, "Tritanopia", "dark", undefined],
])("mode %p and filter %p on a device that says %p: %p", (mode, filter, scheme, palette) => {
  expect(paletteName(mode, filter, scheme)).toBe(palette);
});
