import { StatusBar } from "react-native";

export interface SystemBarsProps {
  isDark: boolean;
  /** Colour of the focus outline in browsers. */
  accentColor: string;
}

/** Sets the colour of the status bar's icons, so that they stand out from the app's background. */
export function SystemBars({ isDark }: SystemBarsProps) {
  return <StatusBar barStyle={isDark ? "light-content" : "dark-content"} />;
}
