import { View } from "react-native";

import { Text } from "../../components/text/Text";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

/** Heads what stands under a story. */
export function StorySectionTitle({ title, color }: { title: string; color?: string }) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space } = useRhythm();
  return (
    <View style={{ gap: space.close }}>
      <Text accessibilityRole="header" style={[typography.medium.h7, { color: color ?? colors.NEUTRAL.neutral12 }]}>
        {title}
      </Text>
      <View style={{ width: 72, height: 2, backgroundColor: color ?? colors.ACCENT.accent11 }} />
    </View>
  );
}
