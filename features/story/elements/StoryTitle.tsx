import { Text } from "../../../components/text/Text";
import { useReaderLevel } from "../../../theme/useReaderLevel";
import { useRhythm } from "../../../theme/useRhythm";
import type { ElementProps } from "./ElementProps";

/** A heading within the story. */
export function StoryTitle({ element: { text }, isBesideSign }: ElementProps) {
  const { space } = useRhythm();
  const level = useReaderLevel({ Small: "h5", Regular: "h3", Large: "h2" });
  if (!text) return null;
  return (
    // Nearer to the text that it heads than to the one before.
    <Text
      accessibilityRole="header"
      accessibilityLabel={text}
      set={`semiBold.${level}`}
      style={{ marginTop: isBesideSign ? 0 : space.edge, marginBottom: -space.close }}
    >
      {text}
    </Text>
  );
}
