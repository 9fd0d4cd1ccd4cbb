import { StackActions, useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

/** Says so where a screen isn't built yet. */
export function ComesLater() {
  const { canGoBack, goBack, dispatch } = useNavigation();
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { Custompadding, wp } = useWindowSizes();
  return (
    <ContainerView>
      <View
        style={[
          { flex: 1, justifyContent: "center", gap: wp(3), backgroundColor: colors.white },
          Custompadding.paddingXXLarge,
        ]}
      >
        <Text
          accessibilityRole="header"
          aria-level={1}
          style={[typography.bold.h3, { color: colors.NEUTRAL.neutral12 }]}
        >
          {t("app:comesLater")}
        </Text>
        <Text style={[typography.regular.h7, { color: colors.NEUTRAL.neutral11 }]}>{t("app:comesLaterHint")}</Text>
        <Press
          onPress={() => (canGoBack() ? goBack() : dispatch(StackActions.replace("Home")))}
          style={Custompadding.paddingTopBottomRegular}
        >
          <Text style={[typography.semiBold.h6, { color: colors.ACCENT.accent11 }]}>{t("header:back")}</Text>
        </Press>
      </View>
    </ContainerView>
  );
}
