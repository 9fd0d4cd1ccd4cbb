import { View } from "react-native";

import { Text } from "../../components/text/Text";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";

export function StorySectionTitle({ title, color }: { title: string; color?: string }) {
  const { colors } = useTheme();
  const { space } = useSpacing();
  return (
    <View style={{ gap: space.xs }}>
      <Text accessibilityRole="header" variant="medium.h7" style={{ color: color ?? colors.NEUTRAL.neutral12 }}>
        {title}
      </Text>
      <View style={{ width: 72, height: 2, backgroundColor: color ?? colors.ACCENT.accent11 }} />
    </View>
  );
}
