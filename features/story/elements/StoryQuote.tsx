import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { balancedTextProps } from "../../../platform/screen/balancedTextProps";
import { getItalicFont } from "../../../theme/typography";
import { useFontSizeName } from "../../../theme/useFontSizeName";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { enlargeFont } from "../enlargeFont";
import type { ElementProps } from "./ElementProps";
import { getQuoteText } from "./getQuoteText";

export function StoryQuote({ element }: ElementProps) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space, corner } = useSpacing();
  const fontSizeName = useFontSizeName({ Small: "h8", Regular: "h6", Large: "h4" });
  const attributionFontSizeName = useFontSizeName({ Small: "h9", Regular: "h7", Large: "h5" });
  const { content, attribution } = getQuoteText(element);
  if (!content) return null;
  return (
    <View
      style={[
        styles.box,
        { borderColor: colors.border, borderRadius: corner.small, marginVertical: space.md, gap: space.md },
      ]}
    >
      <Text
        accessibilityRole="text"
        {...balancedTextProps}
        style={[
          balancedTextProps.style,
          enlargeFont(typography.semiBold[fontSizeName]),
          { color: colors.NEUTRAL.neutral12 },
        ]}
      >
        {`“${content}”`}
      </Text>
      {attribution ? (
        <Text
          accessibilityRole="text"
          variant={`medium.${attributionFontSizeName}`}
          tone="signal"
          style={[styles.attribution, { fontFamily: getItalicFont(typography.medium.h6.fontFamily) }]}
        >
          {`- ${attribution}`}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, paddingVertical: 36, paddingHorizontal: 32 },
  attribution: { textAlign: "right" },
});
