import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";

import { listArrowKeyProps, getTabStopProps } from "../../platform/accessibility/keyboardProps";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";

export interface RadioOption<Value> {
  value: Value;
  label: string;
  /** Rendered instead of the label. */
  image?: ReactNode;
  /** Defaults to the label. */
  accessibilityLabel?: string;
  /** Shown below the label. */
  note?: string;
  hint?: string;
}

export interface RadioGroupProps<Value> {
  /** Accessibility label of the group. */
  label: string;
  /** If an option is a string, it is both the value and the label. */
  options: readonly (RadioOption<Value> | (Value & string))[];
  selected?: Value | null;
  onSelect: (value: Value) => void;
  /** "chips" wrap to the next line, "segments" share one bar, "rows" are listed vertically. */
  variant?: "chips" | "segments" | "rows";
}

/** Radio buttons. With a keyboard, the arrow keys move the focus and the space bar selects. */
export function RadioGroup<Value extends string | number>({
  label,
  options,
  selected,
  onSelect,
  variant = "chips",
}: RadioGroupProps<Value>) {
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  const radioOptions = options.map((option) =>
    typeof option === "string" ? { value: option, label: option } : option,
  );
  /** The Tab key only focuses the option with this value. */
  const tabStopValue = radioOptions.some(({ value }) => value === selected) ? selected : radioOptions[0]?.value;

  const groupStyles: Record<typeof variant, ViewStyle> = {
    chips: { flexDirection: "row", flexWrap: "wrap", gap: space.sm },
    segments: {
      flexDirection: "row",
      padding: 3,
      borderRadius: corner.card + 3,
      backgroundColor: colors.NEUTRAL.neutral3,
    },
    rows: { gap: radioOptions.some(({ image }: RadioOption<Value>) => image) ? space.md : 0 },
  };
  const optionStyles: Record<typeof variant, (isSelected: boolean) => ViewStyle> = {
    chips: (isSelected) => ({
      borderWidth: 1,
      borderColor: isSelected ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral8,
      backgroundColor: isSelected ? colors.ACCENT.accent3 : undefined,
    }),
    segments: (isSelected) => ({
      flex: 1,
      justifyContent: "center",
      backgroundColor: isSelected ? colors.white : undefined,
    }),
    rows: () => ({ gap: space.md, paddingHorizontal: 0, paddingVertical: space.xs }),
  };

  return (
    <View role="radiogroup" accessibilityLabel={label} {...listArrowKeyProps} style={groupStyles[variant]}>
      {radioOptions.map(({ value, label: name, image, accessibilityLabel = name, note, hint }: RadioOption<Value>) => {
        const isSelected = value === selected;
        return (
          <PressableOpacity
            key={value}
            accessibilityRole="radio"
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={hint}
            aria-checked={isSelected}
            {...getTabStopProps(value === tabStopValue)}
            onPress={() => onSelect(value)}
            style={[
              styles.option,
              { minHeight: minTouchSize, paddingHorizontal: space.md, borderRadius: corner.card },
              optionStyles[variant](isSelected),
            ]}
          >
            {variant === "rows"
              ? GetIcon(
                  isSelected ? "radio-btn-active|Fontisto" : "radio-btn-passive|Fontisto",
                  isSelected ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral11,
                  20,
                )
              : null}
            {image ?? (
              <View style={styles.label}>
                <Text
                  variant={`${isSelected ? "bold" : "regular"}.${variant === "rows" ? "text" : "note"}`}
                  tone={isSelected && variant !== "rows" ? "accent" : "strong"}
                >
                  {name}
                </Text>
                {note ? (
                  <Text variant="regular.note" tone="quiet">
                    {note}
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
  option: { flexDirection: "row", alignItems: "center" },
  label: { flexShrink: 1 },
});
