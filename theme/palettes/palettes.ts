import type { PaletteName } from "../../data/records/appearance";
import { commonColors } from "../commonColors";
import { amber, blue, brown, grass, green, indigo, neutral, orange, red, teal } from "./hues";

type Step = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;
type Scale<Name extends string> = { readonly [Key in `${Name}${Step}`]: string };

const createScale = <Name extends string>(name: Name, colors: readonly string[]) =>
  Object.fromEntries(colors.map((color, index) => [`${name}${index + 1}`, color])) as Scale<Name>;

/** The default light palette. The light palettes for colour-blind users replace some of its colours. */
const lightPalette = {
  ...commonColors,
  headerColor: "#fff",
  red: "hsl(358, 75%, 47.1%)",
  textColor: "hsl(210, 12%, 12.5%)",
  secondaryText: "hsl(220, 6%, 40%)",
  background: "hsl(240, 22%, 99%)",
  secondaryBg: "hsl(240, 20%, 98%)",
  loaderBg: "#efefef",
  secondaryLoader: "#F4F4F4",
  GREYS: { ...commonColors.GREYS, C3: "#4C4D50", C4: "#A6A6A6" },
  NEUTRAL: createScale("neutral", neutral.light),
  ACCENT: createScale("accent", indigo.light),
  SUCCESS: createScale("success", green.light),
  ATTENTION: createScale("attention", amber.light),
  DANGER: createScale("danger", red.light),
  overlay: "hsla(0, 0%, 0%, 0.608)",
};

export type ThemePalette = typeof lightPalette;

const darkPalette: ThemePalette = {
  ...commonColors,
  black: "#fff",
  headerColor: "#000",
  white: "#1B1B1B",
  red: "hsl(359, 69.5%, 74.3%)",
  secondaryText: "hsl(220, 6%, 40%)",
  border: "#292929",
  secondaryBg: "#232323",
  loaderBg: "#D1D1D14E",
  secondaryLoader: "#33332f",
  WHITE: { ...commonColors.WHITE, W2: "#000" },
  GREYS: { ...commonColors.GREYS, C3: "#fff", C4: "#868686" },
  SHADES: { S1: "#000" },
  NEUTRAL: createScale("neutral", neutral.dark),
  ACCENT: createScale("accent", indigo.dark),
  SUCCESS: createScale("success", green.dark),
  ATTENTION: createScale("attention", amber.dark),
  DANGER: createScale("danger", red.dark),
  overlay: "hsla(0, 0%, 0%, 0.608)",
};

/** For users who can't distinguish red and green, but can distinguish blue and brown. */
const createBlueAndBrownScales = (mode: "light" | "dark") => ({
  SUCCESS: createScale("success", blue[mode]),
  DANGER: createScale("danger", brown[mode]),
});

/** For users who can't distinguish blue and green, but can distinguish green and orange. */
const createGreenAndOrangeScales = (mode: "light" | "dark") => ({
  ACCENT: createScale("accent", teal[mode]),
  SUCCESS: createScale("success", grass[mode]),
  DANGER: createScale("danger", orange[mode]),
});

export const palettes = {
  LIGHT: lightPalette,
  DARK: darkPalette,
  PROTANOPIA: { ...lightPalette, ...createBlueAndBrownScales("light") },
  PROTANOPIADARK: { ...darkPalette, ...createBlueAndBrownScales("dark") },
  DEUTERANOPIA: { ...lightPalette, ...createBlueAndBrownScales("light") },
  DEUTERANOPIADARK: { ...darkPalette, ...createBlueAndBrownScales("dark") },
  TRITANOPIA: { ...lightPalette, ...createGreenAndOrangeScales("light") },
  TRITANOPIADARK: { ...darkPalette, ...createGreenAndOrangeScales("dark") },
} satisfies Record<PaletteName, ThemePalette>;
