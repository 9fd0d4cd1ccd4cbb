import { colors } from "../../theme/colors";

/** An empty name keeps the side, light or dark, that the reader sees. */
export const setDefaultTheme = (name: string, dontStore = false) =>
  colors.setTheme(name || (colors.getTheme() === "LIGHT" ? "LIGHT" : "DARK"), dontStore);
