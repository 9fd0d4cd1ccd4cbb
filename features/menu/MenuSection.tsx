import type { PropsWithChildren } from "react";
import { View } from "react-native";

import { Title } from "../../components/Title";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

/** A part of the menu under its heading, parted from the one above by a line. */
export function MenuSection({ title, children }: PropsWithChildren<{ title: string }>) {
  const { colors } = useTheme();
  const { space } = useRhythm();
  return (
    <View style={{ gap: space.close, paddingTop: space.edge, borderTopWidth: 1, borderTopColor: colors.border }}>
      <Title removeSideBar value={title} />
      {children}
    </View>
  );
}
