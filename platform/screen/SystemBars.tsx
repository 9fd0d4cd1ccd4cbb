import { StatusBar } from "react-native";

export interface SystemBarsProps {
  /** True if the app uses its dark theme. */
  isDark: boolean;
  /** Colour of the outline around the focused element. Only used in browsers. */
  accentColor: string;
}

/** Sets the colour of the status bar's icons, so that they stand out from the app's background. */
export function SystemBars({ isDark }: SystemBarsProps) {
  return <StatusBar barStyle={isDark ? "light-content" : "dark-content"} />;
}
