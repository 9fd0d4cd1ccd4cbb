import { useSyncExternalStore } from "react";

import { colors as manager } from "./colors";

export const isDarkTheme = (theme: string) => theme.endsWith("DARK");

export function useTheme() {
  const { theme, colors } = useSyncExternalStore(manager.subscribe, manager.getActiveTheme);
  return { theme, colors, isDark: isDarkTheme(theme) };
}
