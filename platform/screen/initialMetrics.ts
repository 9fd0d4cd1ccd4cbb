import { initialWindowMetrics } from "react-native-safe-area-context";

/**
 * Initial metrics for `SafeAreaProvider`, which renders nothing until it has metrics. `initialWindowMetrics` is null in
 * browsers, so start with zeros there.
 */
export const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
