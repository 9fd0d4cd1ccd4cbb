import { StyleSheet } from "react-native";

import { useSpacing } from "../theme/useSpacing";
import { useTheme } from "../theme/useTheme";
import { PressableOpacity } from "./PressableOpacity";
import { GetIcon } from "./icons/GetIcon";
import { Text } from "./text/Text";

interface LinkRowProps {
  label: string;
  /** Before the label. */
  icon?: string;
  /** Names the way on, at the right. */
  trailingText?: string;
  accessibilityLabel: string;
  accessibilityHint: string;
  onPress: () => void;
}

/** One of several rows that each lead to a page of their own. */
export function LinkRow({ label, icon, trailingText, ...press }: LinkRowProps) {
  const { colors } = useTheme();
  const { space, minTouchSize, hairline } = useSpacing();
  return (
    <PressableOpacity
      {...press}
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
