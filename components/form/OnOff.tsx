import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { Press } from "../Press";
import { Text } from "../text/Text";

export interface OnOffProps {
  label: string;
  /** What the screen reader calls it, when the label alone doesn't say it. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  isOn: boolean;
  /** The mark stands at the end of the line, as a switch does. */
  isMarkLast?: boolean;
  disabled?: boolean;
  onToggle: () => void;
}

/** A line that is pressed as a whole, with a mark that tells whether it is on. */
export function OnOff({
  role,
  mark,
  label,
  accessibilityLabel = label,
  isOn,
  isMarkLast = role === "switch",
  disabled,
  onToggle,
  ...spoken
}: OnOffProps & { role: "switch" | "checkbox"; mark: ReactNode }) {
  const { space, touch } = useRhythm();
  return (
    <Press
      {...spoken}
      accessibilityRole={role}
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      disabled={disabled}
      onPress={onToggle}
      style={[styles.row, { minHeight: touch, gap: space.apart }, disabled && styles.disabled]}
    >
      {isMarkLast ? null : mark}
      <Text set="regular.text" style={isMarkLast ? styles.wide : styles.label}>
        {label}
      </Text>
      {isMarkLast ? mark : null}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1 },
  wide: { flex: 1 },
});
