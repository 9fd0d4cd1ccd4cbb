import { View } from "react-native";

import { useWindowSizes } from "../../theme/useWindowSizes";
import { ActivityIndicator } from "../ActivityIndicator";

/** Centred spinner. */
export function CommonLoader({ height, color }: { height?: number; color?: string }) {
  const { hp } = useWindowSizes();
  return (
    <View style={{ height: height ?? hp(100), justifyContent: "center" }}>
      <ActivityIndicator color={color} />
    </View>
  );
}
