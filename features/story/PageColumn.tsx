import type { PropsWithChildren } from "react";
import { View } from "react-native";

import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";

/** The column that a story is read in. On a wide screen its lines stay short enough to find the next one. */
export function PageColumn({ children }: PropsWithChildren) {
  const { typography } = useFontStyleHooks();
  const { space } = useSpacing();
  return (
    <View
      style={{
        width: "100%",
        maxWidth: typography.regular.h6.fontSize * 38,
        alignSelf: "center",
        paddingHorizontal: space.lg,
      }}
    >
      {children}
    </View>
  );
}
