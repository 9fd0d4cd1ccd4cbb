import { colors } from "../../theme/colors";

/**
 * Applies the colour palette `name`. Only an empty name stands for a default: the light palette if it is active,
 * otherwise the dark palette.
 */
export const setDefaultTheme = (name: string, dontStore = false) =>
  colors.setTheme(name || (colors.getTheme() === "LIGHT" ? "LIGHT" : "DARK"), dontStore);
