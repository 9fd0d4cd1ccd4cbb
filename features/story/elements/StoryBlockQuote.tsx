import { StyleSheet, View } from "react-native";

import { GetIcon } from "../../../components/icons/GetIcon";
import { Text } from "../../../components/text/Text";
import { balancedTextProps } from "../../../platform/screen/balancedTextProps";
import { getItalicFont } from "../../../theme/typography";
import { useFontSizeName } from "../../../theme/useFontSizeName";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import type { ElementProps } from "./ElementProps";
import { getQuoteText } from "./getQuoteText";

/** Renders a long quote between two horizontal lines, each with a quotation mark. */
export function StoryBlockQuote({ element }: ElementProps) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space } = useSpacing();
  const fontSizeName = useFontSizeName({ Small: "h8", Regular: "h6", Large: "h4" });
  const { content, attribution } = getQuoteText(element);
  if (!content) return null;

  const backgroundColor = colors.ACCENT.accent2;
  const iconSize = typography.regular.h1.fontSize;
  const renderQuotationMark = (icon: string, position: object) => (
    <View aria-hidden style={[styles.quotationMark, position, { backgroundColor }]}>
      {GetIcon(icon, colors.red, { exact: iconSize })}
    </View>
  );
  return (
    <View style={[styles.panel, { backgroundColor, marginVertical: space.md, gap: space.xl }]}>
      <View style={[styles.passage, { borderColor: colors.NEUTRAL.neutral11, paddingVertical: iconSize }]}>
        {renderQuotationMark("quote-a-right|Fontisto", { top: -iconSize / 2 - 1, left: space.md })}
        <Text accessibilityRole="text" variant={`regular.${fontSizeName}`} {...balancedTextProps}>
          {content}
        </Text>
        {renderQuotationMark("quote-a-left|Fontisto", { bottom: -iconSize / 2 - 1, right: space.md })}
      </View>
      {attribution ? (
        <Text
          accessibilityRole="text"
          variant="medium.h6"
          tone="quiet"
          style={[styles.attribution, { fontFamily: getItalicFont(typography.medium.h6.fontFamily) }]}
        >
          {attribution}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingVertical: 40, paddingHorizontal: 32 },
  passage: { borderTopWidth: 3, borderBottomWidth: 3 },
  quotationMark: { position: "absolute", paddingHorizontal: 8 },
  attribution: { textAlign: "right" },
});
