import { colors } from "../../theme/colors";

/** An empty name keeps the current mode, light or dark, without a colour-blindness filter. */
export const setDefaultTheme = (name: string, dontStore = false) =>
  colors.setTheme(name || (colors.getTheme() === "LIGHT" ? "LIGHT" : "DARK"), dontStore);
