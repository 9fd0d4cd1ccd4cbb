import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";

interface RadioButtonProps extends PropsWithChildren {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

/** One edition to choose, with its logo. */
export function RadioButton({ label, isSelected, onPress, children }: RadioButtonProps) {
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  return (
    <Press
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, { minHeight: touch, gap: space.apart }]}
    >
      {isSelected
        ? GetIcon("radio-btn-active|Fontisto", colors.ACCENT.accent11, 20)
        : GetIcon("radio-btn-passive|Fontisto", colors.NEUTRAL.neutral11, 20)}
      {children}
    </Press>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" } });
