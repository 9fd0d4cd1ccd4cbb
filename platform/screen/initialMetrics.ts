import { initialWindowMetrics } from "react-native-safe-area-context";

/** What a `SafeAreaProvider` begins with. Browsers know it later, and nothing would be drawn until then. */
export const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
