import { Text } from "../../../components/text/Text";
import { useFontSizeName } from "../../../theme/useFontSizeName";
import { useSpacing } from "../../../theme/useSpacing";
import type { ElementProps } from "./ElementProps";

/** Subheading within a story's text. `StoryCommonCard` shows the story's headline. */
export function StoryTitle({ element: { text }, isBesideMarker }: ElementProps) {
  const { space } = useSpacing();
  const fontSizeName = useFontSizeName({ Small: "h5", Regular: "h3", Large: "h2" });
  if (!text) return null;
  return (
    // The margins keep the title closer to the text below it than to the text above it.
    <Text
      accessibilityRole="header"
      accessibilityLabel={text}
      variant={`semiBold.${fontSizeName}`}
      style={{ marginTop: isBesideMarker ? 0 : space.lg, marginBottom: -space.xs }}
    >
      {text}
    </Text>
  );
}
