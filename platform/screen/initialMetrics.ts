import { initialWindowMetrics } from "react-native-safe-area-context";

/** For `SafeAreaProvider`. Browsers have no initial metrics, and nothing would render until the first measurement. */
export const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
