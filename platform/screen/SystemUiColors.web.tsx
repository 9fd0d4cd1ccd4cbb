import { useEffect } from "react";

import type { SystemUiColorsProps } from "./SystemUiColors";

/** In browsers, sets the colours of scroll bars and focus outlines. */
export function SystemUiColors({ isDark, accentColor }: SystemUiColorsProps) {
  useEffect(() => {
    const { style } = document.documentElement;
    style.colorScheme = isDark ? "dark" : "light";
    style.setProperty("--accent", accentColor);
  }, [isDark, accentColor]);
  return null;
}
