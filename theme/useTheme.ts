import { useContext, useSyncExternalStore } from "react";

import { colors as manager } from "./colors";
import { ShellThemeContext } from "./ShellTheme";

/** The colours in force, whether they are dark ones, and what the root tells every screen. */
export function useTheme() {
  const shell = useContext(ShellThemeContext);
  const { theme, colors } = useSyncExternalStore(manager.subscribe, manager.getLook);
  return { ...shell, theme, colors, isDark: theme.endsWith("DARK") };
}
