import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { balancedText } from "../../../platform/screen/balancedText";
import { italicOf } from "../../../theme/typography";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useReaderLevel } from "../../../theme/useReaderLevel";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { display } from "../display";
import type { ElementProps } from "./ElementProps";
import { highlight } from "./highlight";

export function StoryQuote({ element }: ElementProps) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space, corner } = useRhythm();
  const level = useReaderLevel({ Small: "h8", Regular: "h6", Large: "h4" });
  const attributionLevel = useReaderLevel({ Small: "h9", Regular: "h7", Large: "h5" });
  const { content, attribution } = highlight(element);
  if (!content) return null;
  return (
    <View
      style={[
        styles.box,
        { borderColor: colors.border, borderRadius: corner.small, marginVertical: space.apart, gap: space.apart },
      ]}
    >
      <Text
        accessibilityRole="text"
        {...balancedText}
        style={[balancedText.style, display(typography.semiBold[level]), { color: colors.NEUTRAL.neutral12 }]}
      >
        {`“${content}”`}
      </Text>
      {attribution ? (
        <Text
          accessibilityRole="text"
          set={`medium.${attributionLevel}`}
          tone="signal"
          style={[styles.attribution, { fontFamily: italicOf(typography.medium.h6.fontFamily) }]}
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
