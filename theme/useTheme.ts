import { useContext, useSyncExternalStore } from "react";

import { colors as manager } from "./colors";
import { ShellThemeContext } from "./ShellTheme";

/** Whether a palette, by its name, is a dark one. */
export const isDarkTheme = (theme: string) => theme.endsWith("DARK");

/** The colours in force, whether they are dark ones, and what the root tells every screen. */
export function useTheme() {
  const shell = useContext(ShellThemeContext);
  const { theme, colors } = useSyncExternalStore(manager.subscribe, manager.getLook);
  return { ...shell, theme, colors, isDark: isDarkTheme(theme) };
}
