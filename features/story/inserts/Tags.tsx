import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";

/** One tag. */
export function Tags({ tag, onTagPress }: { tag: string; onTagPress: () => void }) {
  const { colors } = useTheme();
  const { space, corner } = useRhythm();
  return (
    <Press
      accessibilityLabel={tag}
      accessibilityHint={`Press to select ${tag}`}
      hitSlop={4}
      onPress={onTagPress}
      style={{
        minHeight: 36,
        justifyContent: "center",
        paddingHorizontal: space.apart,
        borderWidth: 1,
        borderRadius: corner.small,
        borderColor: colors.ACCENT.accent11,
      }}
    >
      <Text set="regular.h8" tone="accent">
        {tag}
      </Text>
    </Press>
  );
}
