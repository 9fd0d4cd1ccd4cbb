import { useId } from "react";
import { StyleSheet, View } from "react-native";

import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useRhythm } from "../../theme/useRhythm";
import { useTextLevels } from "../../theme/useTextLevels";
import { useTheme } from "../../theme/useTheme";

export interface Choice {
  label: string;
  isChosen: boolean;
  choose: () => void;
}

/** One setting with what there is to choose from, side by side while there is room. */
export function Choices({ title, choices }: { title: string; choices: readonly Choice[] }) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space, corner, touch } = useRhythm();
  const { note } = useTextLevels();
  const heading = useId();

  return (
    <View role="radiogroup" aria-labelledby={heading} style={{ gap: space.near }}>
      <View id={heading}>
        <Title value={title} smallFont />
      </View>
      <View style={[styles.row, { gap: space.near }]}>
        {choices.map(({ label, isChosen, choose }) => (
          <Press
            key={label}
            role="radio"
            aria-label={label}
            aria-checked={isChosen}
            onPress={choose}
            style={[
              styles.choice,
              { minHeight: touch, paddingHorizontal: space.apart, borderRadius: corner.card },
              isChosen
                ? { backgroundColor: colors.ACCENT.accent3, borderColor: colors.ACCENT.accent11 }
                : { borderColor: colors.NEUTRAL.neutral8 },
            ]}
          >
            <Text
              style={[
                isChosen ? typography.bold[note] : typography.regular[note],
                { color: isChosen ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral12 },
              ]}
            >
              {label}
            </Text>
          </Press>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap" },
  choice: { justifyContent: "center", borderWidth: 1 },
});
