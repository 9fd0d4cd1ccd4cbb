import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { balancedTextProps } from "../../../platform/screen/balancedTextProps";
import { useFontSizeName } from "../../../theme/useFontSizeName";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { enlargeFont } from "../enlargeFont";
import type { ElementProps } from "./ElementProps";
import { getQuoteText } from "./getQuoteText";

/** Pull quote: repeats a sentence of the story in large text. */
export function StoryBlurb({ element }: ElementProps) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space } = useSpacing();
  const fontSizeName = useFontSizeName({ Small: "h8", Regular: "h6", Large: "h4" });
  const { content } = getQuoteText(element);
  if (!content) return null;
  return (
    <View
      style={[styles.box, { borderLeftColor: colors.ACCENT.accent7, paddingLeft: space.md, marginVertical: space.md }]}
    >
      <Text
        accessibilityRole="text"
        {...balancedTextProps}
        style={[
          balancedTextProps.style,
          enlargeFont(typography.semiBold[fontSizeName]),
          { color: colors.ACCENT.accent11 },
        ]}
      >
        {`“${content}”`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ box: { borderLeftWidth: 2 } });
