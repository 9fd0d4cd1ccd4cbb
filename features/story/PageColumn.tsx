import type { PropsWithChildren } from "react";
import { View } from "react-native";

import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";

/** Adds the page margins, and limits the line length on wide screens. */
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
