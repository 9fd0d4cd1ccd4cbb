import { StyleSheet } from "react-native";

import { useRhythm } from "../theme/useRhythm";
import { useTheme } from "../theme/useTheme";
import { GetIcon } from "./icons/GetIcon";
import { Press } from "./Press";
import { Text } from "./text/Text";

interface LinkRowProps {
  label: string;
  /** Before the label. */
  icon?: string;
  /** Names the way on, at the right. */
  more?: string;
  accessibilityLabel: string;
  accessibilityHint: string;
  onPress: () => void;
}

/** One of several rows that each lead to a page of their own. */
export function LinkRow({ label, icon, more, ...press }: LinkRowProps) {
  const { colors } = useTheme();
  const { space, touch, hairline } = useRhythm();
  return (
    <Press
      {...press}
      style={[
        styles.row,
        {
          minHeight: touch + space.near,
          gap: space.near,
          borderBottomWidth: hairline,
          borderBottomColor: colors.NEUTRAL.neutral7,
        },
      ]}
    >
      {icon ? GetIcon(icon, colors.black, 20) : null}
      <Text set="regular.text" style={styles.text}>
        {label}
      </Text>
      {more ? (
        <Text set="medium.text" tone="quiet">
          {more}
        </Text>
      ) : null}
      {GetIcon("chevron-right|Feather", colors.NEUTRAL.neutral11, 20)}
    </Press>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" }, text: { flex: 1 } });
