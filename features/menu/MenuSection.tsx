import type { PropsWithChildren } from "react";
import { View } from "react-native";

import { Title } from "../../components/Title";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

/** A part of the menu under its heading, parted from the one above by a line. */
export function MenuSection({ title, children }: PropsWithChildren<{ title: string }>) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space } = useRhythm();
  return (
    <View style={{ gap: space.close, paddingTop: space.edge, borderTopWidth: 1, borderTopColor: colors.border }}>
      <View style={{ marginLeft: -wp(2) }}>
        {/* Without its bar a title keeps the bar's distance from the edge. */}
        <Title removeSideBar value={title} />
      </View>
      {children}
    </View>
  );
}
