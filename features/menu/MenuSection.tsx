import type { PropsWithChildren } from "react";
import { View } from "react-native";

import { Title } from "../../components/Title";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";

/** A section with a heading and a line above it. */
export function MenuSection({ title, children }: PropsWithChildren<{ title: string }>) {
  const { colors } = useTheme();
  const { space } = useSpacing();
  return (
    <View style={{ gap: space.xs, paddingTop: space.lg, borderTopWidth: 1, borderTopColor: colors.border }}>
      <Title removeSideBar value={title} />
      {children}
    </View>
  );
}
