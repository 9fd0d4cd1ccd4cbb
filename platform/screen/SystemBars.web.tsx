import { useEffect } from "react";

import type { SystemBarsProps } from "./SystemBars";

/** Adapts the browser's scroll bars and focus outlines to the theme. */
export function SystemBars({ isDark, accentColor }: SystemBarsProps) {
  useEffect(() => {
    const { style } = document.documentElement;
    style.colorScheme = isDark ? "dark" : "light";
    style.setProperty("--accent", accentColor);
  }, [isDark, accentColor]);
  return null;
}
