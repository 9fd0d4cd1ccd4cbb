import { StatusBar } from "react-native";

export interface SystemBarsProps {
  isDark: boolean;
  /** For what the system draws inside the app, such as the ring around what the keyboard has reached. */
  accent: string;
}

/** The screen runs under the phone's own bars; their signs must stand out from it. */
export function SystemBars({ isDark }: SystemBarsProps) {
  return <StatusBar barStyle={isDark ? "light-content" : "dark-content"} />;
}
