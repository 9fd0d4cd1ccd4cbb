import { ThemeManager } from "./ThemeManager";
import { palettes, type ThemePalette } from "./palettes/palettes";

export { commonColors } from "./commonColors";

/** Colours of the active palette, for code outside components. Components use `useTheme`. */
export const colors = new ThemeManager<ThemePalette>(palettes);
