import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { useFontSizeName } from "../../../theme/useFontSizeName";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { enlargeFont } from "../enlargeFont";
import type { ElementProps } from "./ElementProps";
import { getQuoteText } from "./getQuoteText";

/** Highlights a number and explains it. */
export function StoryBigFact({ element }: ElementProps) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space } = useSpacing();
  const fontSizeName = useFontSizeName({ Small: "h7", Regular: "h5", Large: "h3" });
  const attributionFontSizeName = useFontSizeName({ Small: "h9", Regular: "h7", Large: "h5" });
  const { content, attribution } = getQuoteText(element);
  if (!content) return null;
  return (
    <View style={[styles.panel, { backgroundColor: colors.ACCENT.accent2, marginVertical: space.md }]}>
      <View style={[styles.fact, { borderColor: colors.NEUTRAL.neutral11, paddingVertical: space.lg, gap: space.sm }]}>
        <Text accessibilityRole="text" style={[enlargeFont(typography.semiBold[fontSizeName]), { color: colors.red }]}>
          {content}
        </Text>
        {attribution ? (
          <Text accessibilityRole="text" variant={`regular.${attributionFontSizeName}`}>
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
