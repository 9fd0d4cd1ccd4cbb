import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { Title } from "../../components/Title";
import { GetIcon } from "../../components/icons/GetIcon";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";

interface SectionHeaderProps {
  title: string;
  /** Accessibility label of the link. */
  label: string;
  hint: string;
  onPress: () => void;
}

/** A heading with a link to the complete list. */
export function SectionHeader({ title, label, hint, onPress }: SectionHeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  return (
    <View style={[styles.row, { paddingHorizontal: space.lg, columnGap: space.md }]}>
      <Title value={title} />
      <PressableOpacity
        accessibilityLabel={label}
        accessibilityHint={hint}
        onPress={onPress}
        style={[styles.link, { minHeight: minTouchSize }]}
      >
        <Text variant="medium.note" tone="accent">
          {t("common:ViewAll")}
        </Text>
        {GetIcon("chevron-right|Feather", colors.ACCENT.accent11, 20)}
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center" },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "space-between" },
});
