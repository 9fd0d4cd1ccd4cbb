import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { PressableOpacity } from "../PressableOpacity";
import { Text } from "../text/Text";

export interface ToggleRowProps {
  label: string;
  /** Defaults to the label. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  isOn: boolean;
  /** Places the switch or checkbox at the end of the row. This is the default for switches. */
  isControlLast?: boolean;
  disabled?: boolean;
  onToggle: () => void;
}

/** Pressable row with a label and a switch or checkbox. */
export function ToggleRow({
  role,
  control,
  label,
  accessibilityLabel = label,
  isOn,
  isControlLast = role === "switch",
  disabled,
  onToggle,
  ...accessibilityProps
}: ToggleRowProps & { role: "switch" | "checkbox"; control: ReactNode }) {
  const { space, minTouchSize } = useSpacing();
  return (
    <PressableOpacity
      {...accessibilityProps}
      accessibilityRole={role}
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      disabled={disabled}
      onPress={onToggle}
      style={[styles.row, { minHeight: minTouchSize, gap: space.md }, disabled && styles.disabled]}
    >
      {isControlLast ? null : control}
      <Text variant="regular.text" style={isControlLast ? styles.wideLabel : styles.label}>
        {label}
      </Text>
      {isControlLast ? control : null}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1 },
  wideLabel: { flex: 1 },
});
