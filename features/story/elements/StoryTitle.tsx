import { Text } from "../../../components/text/Text";
import { useLevelByTextSize } from "../../../theme/useLevelByTextSize";
import { useSpacing } from "../../../theme/useSpacing";
import type { ElementProps } from "./ElementProps";

export function StoryTitle({ element: { text }, isBesideMarker }: ElementProps) {
  const { space } = useSpacing();
  const level = useLevelByTextSize({ Small: "h5", Regular: "h3", Large: "h2" });
  if (!text) return null;
  return (
    // The margins keep the title closer to the text below it than to the text above it.
    <Text
      accessibilityRole="header"
      accessibilityLabel={text}
      variant={`semiBold.${level}`}
      style={{ marginTop: isBesideMarker ? 0 : space.lg, marginBottom: -space.xs }}
    >
      {text}
    </Text>
  );
}
