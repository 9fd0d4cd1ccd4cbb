import { StyleSheet } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Text } from "../../../components/text/Text";
import { useSpacing } from "../../../theme/useSpacing";

/** The close button at the bottom of the player's sheets. */
export function CloseRow({ label, hint, onPress }: { label: string; hint: string; onPress: () => void }) {
  const { space, minTouchSize } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={onPress}
      style={[styles.row, { minHeight: minTouchSize, gap: space.sm }]}
    >
      {GetIcon("x|Feather", "#fff", 22)}
      <Text variant="medium.h7" style={styles.white}>
        Close
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  white: { color: "#fff" },
});
