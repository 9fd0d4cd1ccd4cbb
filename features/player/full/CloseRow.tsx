import { StyleSheet } from "react-native";

import { GetIcon } from "../../../components/icons/GetIcon";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { useRhythm } from "../../../theme/useRhythm";

/** The way out at the bottom of the player's small sheets. */
export function CloseRow({ label, hint, onPress }: { label: string; hint: string; onPress: () => void }) {
  const { space, touch } = useRhythm();
  return (
    <Press
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={onPress}
      style={[styles.row, { minHeight: touch, gap: space.near }]}
    >
      {GetIcon("x|Feather", "#fff", 22)}
      <Text set="medium.h7" style={styles.white}>
        Close
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  white: { color: "#fff" },
});
