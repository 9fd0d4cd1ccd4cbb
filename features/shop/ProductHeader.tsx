import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { GetIcon } from "../../components/icons/GetIcon";
import { Text } from "../../components/text/Text";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";

/** Header of most shop screens: a full-width back button that includes the title, if there is one. */
export function ProductHeader({ title }: { title?: string }) {
  const { goBack } = useNavigation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel="back"
      onPress={goBack}
      style={[
        styles.row,
        {
          minHeight: minTouchSize + space.sm,
          paddingHorizontal: space.sm,
          gap: space.sm,
          backgroundColor: colors.white,
        },
      ]}
    >
      {GetIcon("chevron-left|Feather", colors.black, 30)}
      {title ? (
        <Text accessibilityRole="header" aria-level={1} variant="semiBold.title" style={styles.title}>
          {title}
        </Text>
      ) : null}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" }, title: { flexShrink: 1 } });
