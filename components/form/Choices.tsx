import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";

import { arrowsLead, tabStop } from "../../platform/accessibility/keys";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";
import { Text } from "../text/Text";

export interface Choice<Value> {
  value: Value;
  label: string;
  /** Drawn in place of the label. */
  picture?: ReactNode;
  /** Said in place of the label. */
  spoken?: string;
  /** A second line, in rows. */
  note?: string;
  hint?: string;
}

export interface ChoicesProps<Value> {
  /** What is chosen here, for the screen reader. */
  label: string;
  /** Words may stand for themselves. */
  choices: readonly (Choice<Value> | (Value & string))[];
  chosen?: Value | null;
  onChoose: (value: Value) => void;
  /** Side by side while there is room, in parts of one bar, or one below the other. */
  look?: "chips" | "segments" | "rows";
}

/** One of several. The arrow keys lead from one to the next, and the space bar chooses. */
export function Choices<Value extends string | number>({
  label,
  choices: given,
  chosen,
  onChoose,
  look = "chips",
}: ChoicesProps<Value>) {
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  const choices = given.map((choice) => (typeof choice === "string" ? { value: choice, label: choice } : choice));
  const stop = choices.some(({ value }) => value === chosen) ? chosen : choices[0]?.value;

  const groups: Record<typeof look, ViewStyle> = {
    chips: { flexDirection: "row", flexWrap: "wrap", gap: space.near },
    segments: {
      flexDirection: "row",
      padding: 3,
      borderRadius: corner.card + 3,
      backgroundColor: colors.NEUTRAL.neutral3,
    },
    rows: { gap: choices.some(({ picture }: Choice<Value>) => picture) ? space.apart : 0 },
  };
  const looks: Record<typeof look, (isChosen: boolean) => ViewStyle> = {
    chips: (isChosen) => ({
      borderWidth: 1,
      borderColor: isChosen ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral8,
      backgroundColor: isChosen ? colors.ACCENT.accent3 : undefined,
    }),
    segments: (isChosen) => ({
      flex: 1,
      justifyContent: "center",
      backgroundColor: isChosen ? colors.white : undefined,
    }),
    rows: () => ({ gap: space.apart, paddingHorizontal: 0, paddingVertical: space.close }),
  };

  return (
    <View role="radiogroup" accessibilityLabel={label} {...arrowsLead} style={groups[look]}>
      {choices.map(({ value, label: name, picture, spoken = name, note: line, hint }: Choice<Value>) => {
        const isChosen = value === chosen;
        return (
          <Press
            key={value}
            accessibilityRole="radio"
            accessibilityLabel={spoken}
            accessibilityHint={hint}
            aria-checked={isChosen}
            {...tabStop(value === stop)}
            onPress={() => onChoose(value)}
            style={[
              styles.choice,
              { minHeight: touch, paddingHorizontal: space.apart, borderRadius: corner.card },
              looks[look](isChosen),
            ]}
          >
            {look === "rows"
              ? GetIcon(
                  isChosen ? "radio-btn-active|Fontisto" : "radio-btn-passive|Fontisto",
                  isChosen ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral11,
                  20,
                )
              : null}
            {picture ?? (
              <View style={styles.label}>
                <Text
                  set={`${isChosen ? "bold" : "regular"}.${look === "rows" ? "text" : "note"}`}
                  tone={isChosen && look !== "rows" ? "accent" : "strong"}
                >
                  {name}
                </Text>
                {line ? (
                  <Text set="regular.note" tone="quiet">
                    {line}
                  </Text>
                ) : null}
              </View>
            )}
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: "row", alignItems: "center" },
  label: { flexShrink: 1 },
});
