import { StyleSheet } from "react-native";

import { useSpacing } from "../theme/useSpacing";
import { useTheme } from "../theme/useTheme";
import { PressableOpacity } from "./PressableOpacity";
import { GetIcon } from "./icons/GetIcon";
import { Text } from "./text/Text";

interface LinkRowProps {
  label: string;
  icon?: string;
  /** Shown at the end of the row. */
  trailingText?: string;
  accessibilityLabel: string;
  accessibilityHint: string;
  onPress: () => void;
}

/** List row that opens another screen. */
export function LinkRow({ label, icon, trailingText, ...pressableProps }: LinkRowProps) {
  const { colors } = useTheme();
  const { space, minTouchSize, hairline } = useSpacing();
  return (
    <PressableOpacity
      {...pressableProps}
      style={[
        styles.row,
        {
          minHeight: minTouchSize + space.sm,
          gap: space.sm,
          borderBottomWidth: hairline,
          borderBottomColor: colors.NEUTRAL.neutral7,
        },
      ]}
    >
      {icon ? GetIcon(icon, colors.black, 20) : null}
      <Text variant="regular.text" style={styles.text}>
        {label}
      </Text>
      {trailingText ? (
        <Text variant="medium.text" tone="quiet">
          {trailingText}
        </Text>
      ) : null}
      {GetIcon("chevron-right|Feather", colors.NEUTRAL.neutral11, 20)}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" }, text: { flex: 1 } });
