import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { Text } from "../../components/text/Text";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";

interface SpeechAlternativesProps {
  /** Text before the alternatives. Without a title, nothing is shown if there is only one alternative. */
  title?: string;
  alternatives: readonly string[];
  onPress: (alternative: string) => void;
}

/** Lists the possible results of the speech recognition, so that the user can choose another one. */
export function SpeechAlternatives({ title, alternatives, onPress }: SpeechAlternativesProps) {
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  if (alternatives.length < (title ? 1 : 2)) return null;
  return (
    <View
      style={[
        styles.row,
        { gap: space.sm, paddingHorizontal: space.lg, paddingBottom: space.md, backgroundColor: colors.white },
      ]}
    >
      {title ? <Text variant="regular.note">{title}</Text> : null}
      {alternatives.map((alternative, index) => (
        <PressableOpacity
          key={index}
          accessibilityLabel={alternative}
          onPress={() => onPress(alternative)}
          style={[
            styles.pill,
            { minHeight: minTouchSize, paddingHorizontal: space.md },
            { borderRadius: corner.sheet, backgroundColor: colors.NEUTRAL.neutral3 },
          ]}
        >
          <Text variant="regular.note">{alternative}</Text>
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  pill: { justifyContent: "center" },
});
