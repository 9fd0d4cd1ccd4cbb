import { View } from "react-native";

import { Text } from "../../components/text/Text";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

/** Heads what stands under a story. */
export function StorySectionTitle({ title, color }: { title: string; color?: string }) {
  const { colors } = useTheme();
  const { space } = useRhythm();
  return (
    <View style={{ gap: space.close }}>
      <Text accessibilityRole="header" set="medium.h7" style={{ color: color ?? colors.NEUTRAL.neutral12 }}>
        {title}
      </Text>
      <View style={{ width: 72, height: 2, backgroundColor: color ?? colors.ACCENT.accent11 }} />
    </View>
  );
}
