import { getPaletteName } from "./getPaletteName";

test.each([
  ["light", "none", "dark", "LIGHT"],
  ["dark", undefined, "light", "DARK"],
  ["light", "protanopia", "dark", "PROTANOPIA"],
  ["dark", "deuteranopia", "light", "DEUTERANOPIADARK"],
  ["system", "tritanopia", "dark", "TRITANOPIADARK"],
  ["system", "none", "light", "LIGHT"],
  ["system", "tritanopia", undefined, undefined],
  [undefined, "tritanopia", "dark", undefined],
] as const)(
  "colour mode %p and colour-blindness filter %p on a phone that says %p: %p",
  (colorMode, disabilityFilter, scheme, palette) => {
    expect(getPaletteName({ colorMode, disabilityFilter }, scheme)).toBe(palette);
  },
);
