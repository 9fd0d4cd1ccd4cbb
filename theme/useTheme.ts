import { useSyncExternalStore } from "react";

import { colors as themeManager } from "./colors";

export const isDarkTheme = (theme: string) => theme.endsWith("DARK");

export function useTheme() {
  const { theme, colors } = useSyncExternalStore(themeManager.subscribe, themeManager.getActiveTheme);
  return { theme, colors, isDark: isDarkTheme(theme) };
}
