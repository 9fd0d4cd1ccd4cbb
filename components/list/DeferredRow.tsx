import { useDeferredValue, type PropsWithChildren } from "react";
import { View } from "react-native";

import { useWindowSizes } from "../../theme/useWindowSizes";

/**
 * Draws a large row in small steps, between which a finger is followed. For rows that a list draws ahead, out of sight:
 * until a row is there, it takes about its place.
 */
export function DeferredRow({ children }: PropsWithChildren) {
  const { hp } = useWindowSizes();
  const isReady = useDeferredValue(true, false);
  return isReady ? children : <View style={{ height: hp(60) }} />;
}
