import { useEffect } from "react";

import type { SystemBarsProps } from "./SystemBars";

/** Tells the browser which side its scroll bars and focus rings are to match. */
export function SystemBars({ isDark, accent }: SystemBarsProps) {
  useEffect(() => {
    const { style } = document.documentElement;
    style.colorScheme = isDark ? "dark" : "light";
    style.setProperty("--accent", accent);
  }, [isDark, accent]);
  return null;
}
