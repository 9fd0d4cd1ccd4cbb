import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { balancedText } from "../../../platform/screen/balancedText";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useReaderLevel } from "../../../theme/useReaderLevel";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { display } from "../display";
import type { ElementProps } from "./ElementProps";
import { highlight } from "./highlight";

/** A line of the story itself, set large. */
export function StoryBlurb({ element }: ElementProps) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space } = useRhythm();
  const level = useReaderLevel({ Small: "h8", Regular: "h6", Large: "h4" });
  const { content } = highlight(element);
  if (!content) return null;
  return (
    <View
      style={[
        styles.rule,
        { borderLeftColor: colors.ACCENT.accent7, paddingLeft: space.apart, marginVertical: space.apart },
      ]}
    >
      <Text
        accessibilityRole="text"
        {...balancedText}
        style={[balancedText.style, display(typography.semiBold[level]), { color: colors.ACCENT.accent11 }]}
      >
        {`“${content}”`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ rule: { borderLeftWidth: 2 } });
