import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";

import { GetIcon } from "../../components/icons/GetIcon";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

/** The way back, as wide as the screen, and the page's name. */
export function ProductHeader({ title }: { title?: string }) {
  const { goBack } = useNavigation();
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  return (
    <Press
      accessibilityLabel="back"
      onPress={goBack}
      style={[
        styles.row,
        {
          minHeight: touch + space.near,
          paddingHorizontal: space.near,
          gap: space.near,
          backgroundColor: colors.white,
        },
      ]}
    >
      {GetIcon("chevron-left|Feather", colors.black, 30)}
      {title ? (
        <Text accessibilityRole="header" aria-level={1} set="semiBold.title" style={styles.title}>
          {title}
        </Text>
      ) : null}
    </Press>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" }, title: { flexShrink: 1 } });
