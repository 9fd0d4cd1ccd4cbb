import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { PressableOpacity } from "../PressableOpacity";
import { Text } from "../text/Text";

export interface ToggleRowProps {
  label: string;
  /** What the screen reader calls it, when the label alone doesn't say it. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  isOn: boolean;
  /** The indicator stands at the end of the line, as a switch does. */
  isIndicatorLast?: boolean;
  disabled?: boolean;
  onToggle: () => void;
}

/** A line that is pressed as a whole, with a indicator that tells whether it is on. */
export function ToggleRow({
  role,
  indicator,
  label,
  accessibilityLabel = label,
  isOn,
  isIndicatorLast = role === "switch",
  disabled,
  onToggle,
  ...spoken
}: ToggleRowProps & { role: "switch" | "checkbox"; indicator: ReactNode }) {
  const { space, minTouchSize } = useSpacing();
  return (
    <PressableOpacity
      {...spoken}
      accessibilityRole={role}
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      disabled={disabled}
      onPress={onToggle}
      style={[styles.row, { minHeight: minTouchSize, gap: space.md }, disabled && styles.disabled]}
    >
      {isIndicatorLast ? null : indicator}
      <Text variant="regular.text" style={isIndicatorLast ? styles.wide : styles.label}>
        {label}
      </Text>
      {isIndicatorLast ? indicator : null}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1 },
  wide: { flex: 1 },
});
