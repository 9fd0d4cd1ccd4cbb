import { colors } from "../../theme/colors";

/**
 * Applies the colour palette with this name. An empty name keeps the light palette, but replaces any other with the
 * dark one.
 */
export const setDefaultTheme = (name: string, dontStore = false) =>
  colors.setTheme(name || (colors.getTheme() === "LIGHT" ? "LIGHT" : "DARK"), dontStore);
