import { colors } from "../../theme/colors";

/** An empty name removes the colour-blindness filter, and keeps the light or dark mode. */
export const setDefaultTheme = (name: string, dontStore = false) =>
  colors.setTheme(name || (colors.getTheme() === "LIGHT" ? "LIGHT" : "DARK"), dontStore);
