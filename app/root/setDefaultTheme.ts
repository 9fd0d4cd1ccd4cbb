import { colors } from "../../theme/colors";

/** Activates the colour palette `name`, and saves it as the default for the next launch unless `dontStore` is true. */
export const setDefaultTheme = (name: string, dontStore = false) =>
  // Without a name, keeps the light palette if it is active, and otherwise activates the dark palette.
  colors.setTheme(name || (colors.getTheme() === "LIGHT" ? "LIGHT" : "DARK"), dontStore);
