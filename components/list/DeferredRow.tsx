import { useDeferredValue, type PropsWithChildren } from "react";
import { View } from "react-native";

import { useWindowSizes } from "../../theme/useWindowSizes";

/**
 * Renders a large row with low priority, so that the list keeps responding to touches. Shows a placeholder of about the
 * same height first. Only use this for rows that a list renders before they are visible.
 */
export function DeferredRow({ children }: PropsWithChildren) {
  const { hp } = useWindowSizes();
  const isReady = useDeferredValue(true, false);
  return isReady ? children : <View style={{ height: hp(60) }} />;
}
