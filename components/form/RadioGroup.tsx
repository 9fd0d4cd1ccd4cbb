import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";

import { arrowKeyProps, getTabStopProps } from "../../platform/accessibility/keyboardProps";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";

export interface RadioOption<Value> {
  value: Value;
  label: string;
  /** Drawn in place of the label. */
  image?: ReactNode;
  /** Said in place of the label. */
  spoken?: string;
  /** A second line, in rows. */
  note?: string;
  hint?: string;
}

export interface RadioGroupProps<Value> {
  /** What is chosen here, for the screen reader. */
  label: string;
  /** Words may stand for themselves. */
  options: readonly (RadioOption<Value> | (Value & string))[];
  selected?: Value | null;
  onSelect: (value: Value) => void;
  /** Side by side while there is room, in parts of one bar, or one below the other. */
  variant?: "chips" | "segments" | "rows";
}

/** One of several. The arrow keys lead from one to the next, and the space bar chooses. */
export function RadioGroup<Value extends string | number>({
  label,
  options,
  selected,
  onSelect,
  variant = "chips",
}: RadioGroupProps<Value>) {
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  const radioOptions = options.map((choice) =>
    typeof choice === "string" ? { value: choice, label: choice } : choice,
  );
  const tabStopValue = radioOptions.some(({ value }) => value === selected) ? selected : radioOptions[0]?.value;

  const groups: Record<typeof variant, ViewStyle> = {
    chips: { flexDirection: "row", flexWrap: "wrap", gap: space.sm },
    segments: {
      flexDirection: "row",
      padding: 3,
      borderRadius: corner.card + 3,
      backgroundColor: colors.NEUTRAL.neutral3,
    },
    rows: { gap: radioOptions.some(({ image }: RadioOption<Value>) => image) ? space.md : 0 },
  };
  const optionStyles: Record<typeof variant, (isChosen: boolean) => ViewStyle> = {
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
    rows: () => ({ gap: space.md, paddingHorizontal: 0, paddingVertical: space.xs }),
  };

  return (
    <View role="radiogroup" accessibilityLabel={label} {...arrowKeyProps} style={groups[variant]}>
      {radioOptions.map(({ value, label: name, image, spoken = name, note: line, hint }: RadioOption<Value>) => {
        const isChosen = value === selected;
        return (
          <PressableOpacity
            key={value}
            accessibilityRole="radio"
            accessibilityLabel={spoken}
            accessibilityHint={hint}
            aria-checked={isChosen}
            {...getTabStopProps(value === tabStopValue)}
            onPress={() => onSelect(value)}
            style={[
              styles.choice,
              { minHeight: minTouchSize, paddingHorizontal: space.md, borderRadius: corner.card },
              optionStyles[variant](isChosen),
            ]}
          >
            {variant === "rows"
              ? GetIcon(
                  isChosen ? "radio-btn-active|Fontisto" : "radio-btn-passive|Fontisto",
                  isChosen ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral11,
                  20,
                )
              : null}
            {image ?? (
              <View style={styles.label}>
                <Text
                  variant={`${isChosen ? "bold" : "regular"}.${variant === "rows" ? "text" : "note"}`}
                  tone={isChosen && variant !== "rows" ? "accent" : "strong"}
                >
                  {name}
                </Text>
                {line ? (
                  <Text variant="regular.note" tone="quiet">
                    {line}
                  </Text>
                ) : null}
              </View>
            )}
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: "row", alignItems: "center" },
  label: { flexShrink: 1 },
});
