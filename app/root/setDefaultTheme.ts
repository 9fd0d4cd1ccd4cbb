import { colors } from "../../theme/colors";

/**
 * Applies the colour palette with this name. An empty name applies the dark palette, unless the light palette is
 * active.
 */
export const setDefaultTheme = (name: string, dontStore = false) =>
  colors.setTheme(name || (colors.getTheme() === "LIGHT" ? "LIGHT" : "DARK"), dontStore);
