import type { PaletteName } from "../../data/records/appearance";
import { commonColors } from "../commonColors";
import { amber, blue, brown, grass, green, indigo, neutral, orange, red, teal } from "./hues";

type Step = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;
type Scale<Name extends string> = { readonly [Key in `${Name}${Step}`]: string };

const scale = <Name extends string>(name: Name, steps: readonly string[]) =>
  Object.fromEntries(steps.map((colour, index) => [`${name}${index + 1}`, colour])) as Scale<Name>;

/** Shared by all light palettes. */
const light = {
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
  NEUTRAL: scale("neutral", neutral.light),
  ACCENT: scale("accent", indigo.light),
  SUCCESS: scale("success", green.light),
  ATTENTION: scale("attention", amber.light),
  DANGER: scale("danger", red.light),
  overlay: "hsla(0, 0%, 0%, 0.608)",
};

export type ThemePalette = typeof light;

const dark: ThemePalette = {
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
  NEUTRAL: scale("neutral", neutral.dark),
  ACCENT: scale("accent", indigo.dark),
  SUCCESS: scale("success", green.dark),
  ATTENTION: scale("attention", amber.dark),
  DANGER: scale("danger", red.dark),
  overlay: "hsla(0, 0%, 0%, 0.608)",
};

/** For users who can't distinguish red and green, but can distinguish blue and brown. */
const blueAndBrown = (mode: "light" | "dark") => ({
  SUCCESS: scale("success", blue[mode]),
  DANGER: scale("danger", brown[mode]),
});

/** For users who can't distinguish blue and green, but can distinguish green and orange. */
const greenAndOrange = (mode: "light" | "dark") => ({
  ACCENT: scale("accent", teal[mode]),
  SUCCESS: scale("success", grass[mode]),
  DANGER: scale("danger", orange[mode]),
});

export const palettes = {
  LIGHT: light,
  DARK: dark,
  PROTANOPIA: { ...light, ...blueAndBrown("light") },
  PROTANOPIADARK: { ...dark, ...blueAndBrown("dark") },
  DEUTERANOPIA: { ...light, ...blueAndBrown("light") },
  DEUTERANOPIADARK: { ...dark, ...blueAndBrown("dark") },
  TRITANOPIA: { ...light, ...greenAndOrange("light") },
  TRITANOPIADARK: { ...dark, ...greenAndOrange("dark") },
} satisfies Record<PaletteName, ThemePalette>;
