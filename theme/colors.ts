import { palettes, type ThemePalette } from "./palettes/palettes";
import { ThemeManager } from "./ThemeManager";

export { commonColors } from "./commonColors";

/** For code outside components; they take their colours from useTheme. */
export const colors = new ThemeManager<ThemePalette>(palettes);
