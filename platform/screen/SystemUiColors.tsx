import { StatusBar } from "react-native";

export interface SystemUiColorsProps {
  /** True if the background behind the status bar is dark. Some screens have a dark one even in light themes. */
  isDark: boolean;
  /** Colour of the outline around the focused element. Only used in browsers. */
  accentColor: string;
}

/** On phones, sets the colour of the status bar's icons, so that they stand out from the background. */
export function SystemUiColors({ isDark }: SystemUiColorsProps) {
  return <StatusBar barStyle={isDark ? "light-content" : "dark-content"} />;
}
