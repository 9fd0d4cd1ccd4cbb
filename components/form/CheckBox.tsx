import { StyleSheet, View } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { useTextLevels } from "../../theme/useTextLevels";
import { useTheme } from "../../theme/useTheme";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";
import { Text } from "../text/Text";
import type { OnOffProps } from "./Switch";

/** Says yes to something that is sent with the form. */
export function CheckBox({ label, accessibilityLabel = label, isOn, onToggle, ...control }: OnOffProps) {
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  const { text } = useTextLevels();
  return (
    <Press
      {...control}
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      onPress={onToggle}
      style={[styles.row, { minHeight: touch, gap: space.apart }, control.disabled && styles.disabled]}
    >
      <View
        style={[
          styles.box,
          { borderRadius: corner.small, borderColor: colors.black },
          isOn && { backgroundColor: colors.red, borderColor: colors.red },
        ]}
      >
        {isOn ? GetIcon("check|Feather", colors.white, 16) : null}
      </View>
      <Text set={`regular.${text}`} style={styles.label}>
        {label}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1 },
  box: { width: 22, height: 22, borderWidth: 1, alignItems: "center", justifyContent: "center" },
});
