import { useSyncExternalStore } from "react";

import { colors as manager } from "./colors";

/** Whether a palette, by its name, is a dark one. */
export const isDarkTheme = (theme: string) => theme.endsWith("DARK");

/** The colours in force, the name of their palette, and whether they are dark ones. */
export function useTheme() {
  const { theme, colors } = useSyncExternalStore(manager.subscribe, manager.getActiveTheme);
  return { theme, colors, isDark: isDarkTheme(theme) };
}
