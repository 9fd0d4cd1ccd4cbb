import { Text } from "../../../components/text/Text";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useReaderLevel } from "../../../theme/useReaderLevel";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import type { ElementProps } from "./ElementProps";

/** A heading within the story. */
export function StoryTitle({ element: { text }, isBesideSign }: ElementProps) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space } = useRhythm();
  const level = useReaderLevel({ Small: "h5", Regular: "h3", Large: "h2" });
  if (!text) return null;
  return (
    // Nearer to the text that it heads than to the one before.
    <Text
      accessibilityRole="header"
      accessibilityLabel={text}
      style={[
        typography.semiBold[level],
        { color: colors.NEUTRAL.neutral12, marginTop: isBesideSign ? 0 : space.edge, marginBottom: -space.close },
      ]}
    >
      {text}
    </Text>
  );
}
