import { useEffect } from "react";

import type { SystemBarsProps } from "./SystemBars";

/** Adapts the browser's scroll bars and focus outlines to the theme. */
export function SystemBars({ isDark, accent }: SystemBarsProps) {
  useEffect(() => {
    const { style } = document.documentElement;
    style.colorScheme = isDark ? "dark" : "light";
    style.setProperty("--accent", accent);
  }, [isDark, accent]);
  return null;
}
