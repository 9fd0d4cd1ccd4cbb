import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useReaderLevel } from "../../../theme/useReaderLevel";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { display } from "../display";
import type { ElementProps } from "./ElementProps";
import { highlight } from "./highlight";

/** A number that says it all, and what it counts. */
export function StoryBigFact({ element }: ElementProps) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space } = useRhythm();
  const level = useReaderLevel({ Small: "h7", Regular: "h5", Large: "h3" });
  const attributionLevel = useReaderLevel({ Small: "h9", Regular: "h7", Large: "h5" });
  const { content, attribution } = highlight(element);
  if (!content) return null;
  return (
    <View style={[styles.panel, { backgroundColor: colors.ACCENT.accent2, marginVertical: space.apart }]}>
      <View
        style={[styles.fact, { borderColor: colors.NEUTRAL.neutral11, paddingVertical: space.edge, gap: space.near }]}
      >
        <Text accessibilityRole="text" style={[display(typography.semiBold[level]), { color: colors.red }]}>
          {content}
        </Text>
        {attribution ? (
          <Text accessibilityRole="text" set={`regular.${attributionLevel}`}>
            {attribution}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingVertical: 32, paddingHorizontal: 24 },
  fact: { borderTopWidth: 1.5, borderBottomWidth: 1.5 },
});
