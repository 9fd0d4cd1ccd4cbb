import { StyleSheet, View } from "react-native";

import { GetIcon } from "../../components/icons/GetIcon";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

interface SectionWithAllProps {
  title: string;
  label: string;
  hint: string;
  onPress: () => void;
}

/** A heading whose section shows a few of many, with the way to all of them. */
export function SectionWithAll({ title, label, hint, onPress }: SectionWithAllProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  return (
    <View style={[styles.row, { paddingHorizontal: space.edge, columnGap: space.apart }]}>
      <Title value={title} />
      <Press
        accessibilityLabel={label}
        accessibilityHint={hint}
        onPress={onPress}
        style={[styles.link, { minHeight: touch }]}
      >
        <Text set="medium.note" tone="accent">
          {t("common:ViewAll")}
        </Text>
        {GetIcon("chevron-right|Feather", colors.ACCENT.accent11, 20)}
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center" },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "space-between" },
});
