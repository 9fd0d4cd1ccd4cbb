import { colors } from "../../theme/colors";

/**
 * Applies the colour palette `name` and saves it, unless `dontStore` is true. If `name` is empty, applies the light
 * palette if it is already active, otherwise the dark palette.
 */
export const setDefaultTheme = (name: string, dontStore = false) =>
  colors.setTheme(name || (colors.getTheme() === "LIGHT" ? "LIGHT" : "DARK"), dontStore);
