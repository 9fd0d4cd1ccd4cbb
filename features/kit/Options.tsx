import { StyleSheet, View } from "react-native";

import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

interface OptionsProps {
  label: string;
  options: readonly string[];
  chosen?: string;
  onChoose: (option: string) => void;
}

/** One of several, in a row that breaks. */
export function Options({ label, options, chosen, onChoose }: OptionsProps) {
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  return (
    <View role="radiogroup" accessibilityLabel={label} style={[styles.row, { gap: space.near }]}>
      {options.map((option) => {
        const isChosen = option === chosen;
        return (
          <Press
            key={option}
            accessibilityRole="radio"
            accessibilityLabel={option}
            aria-checked={isChosen}
            onPress={() => onChoose(option)}
            style={[
              styles.option,
              { minHeight: touch, paddingHorizontal: space.apart, borderRadius: corner.card },
              {
                borderColor: isChosen ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral6,
                backgroundColor: isChosen ? colors.ACCENT.accent3 : undefined,
              },
            ]}
          >
            <Text set="medium.h8" tone={isChosen ? "accent" : "strong"}>
              {option}
            </Text>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap" },
  option: { borderWidth: 1, justifyContent: "center" },
});
