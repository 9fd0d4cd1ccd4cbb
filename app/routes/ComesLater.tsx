import { StackActions, useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

/** Says so where a screen isn't built yet. */
export function ComesLater() {
  const { canGoBack, goBack, dispatch } = useNavigation();
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { Custompadding, wp } = useWindowSizes();
  return (
    <ContainerView>
      <View
        style={[
          { flex: 1, justifyContent: "center", gap: wp(3), backgroundColor: colors.white },
          Custompadding.paddingXXLarge,
        ]}
      >
        <Text accessibilityRole="header" aria-level={1} set="bold.h3">
          {t("app:comesLater")}
        </Text>
        <Text set="regular.h7" tone="quiet">
          {t("app:comesLaterHint")}
        </Text>
        <Press
          onPress={() => (canGoBack() ? goBack() : dispatch(StackActions.replace("Home")))}
          style={Custompadding.paddingTopBottomRegular}
        >
          <Text set="semiBold.h6" tone="accent">
            {t("header:back")}
          </Text>
        </Press>
      </View>
    </ContainerView>
  );
}
