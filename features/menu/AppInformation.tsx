import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { GetIcon } from "../../components/icons/GetIcon";
import { Text } from "../../components/text/Text";
import { versionName } from "../../data/config/build";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { MenuSection } from "./MenuSection";
import { useMenuFontSizes } from "./useMenuFontSizes";

const rows = [
  { text: "menu:AppBuild", route: undefined },
  { text: "menu:Privacy", route: "Privacy" },
  { text: "menu:TermsOfServices", route: "Terms" },
] as const;

export function AppInformation() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize, hairline } = useSpacing();
  const { entry: textFontSize } = useMenuFontSizes();
  const version = `V ${versionName}`;

  return (
    <MenuSection title={t("menu:AppInformation")}>
      <View>
        {rows.map((row, index) => {
          const text = t(row.text);
          return (
            <View
              key={text}
              style={[
                styles.row,
                {
                  minHeight: minTouchSize + space.sm,
                  gap: space.md,
                  borderTopWidth: index ? hairline : 0,
                  borderTopColor: colors.NEUTRAL.neutral6,
                },
              ]}
            >
              <Text variant={`regular.${textFontSize}`} style={styles.text}>
                {text}
              </Text>
              <PressableOpacity
                disabled={!row.route}
                accessibilityLabel={row.route ? `${t("menu:Read")} ${text} page` : `View details for ${version}`}
                accessibilityHint={row.route && `shows you the ${text} page`}
                onPress={() => row.route && navigate(row.route)}
                style={[styles.row, styles.control, { minWidth: minTouchSize, minHeight: minTouchSize, gap: space.xs }]}
              >
                <Text variant="medium.h7" tone={row.route ? "accent" : "quiet"}>
                  {row.route ? t("menu:Read") : version}
                </Text>
                {row.route ? GetIcon("chevron-right|Feather", colors.ACCENT.accent11, 18) : null}
              </PressableOpacity>
            </View>
          );
        })}
      </View>
    </MenuSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  control: { justifyContent: "flex-end" },
  text: { flex: 1 },
});
