import { StyleSheet, View } from "react-native";

import { CommonLoader } from "../../../components/loading/CommonLoader";
import { CentredText } from "../../../components/text/CentredText";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

/** Blocks the screen during a payment, so that the cart can't change. */
export function PaymentLoader({ isPaying }: { isPaying: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { hp } = useWindowSizes();
  const { space } = useSpacing();
  return (
    <View style={[styles.page, { height: hp(100), padding: space.lg, backgroundColor: colors.white }]}>
      <CommonLoader height={80} />
      <CentredText accessibilityLiveRegion="polite" variant="regular.text">
        {t(isPaying ? "shop:paying" : "shop:askingOrder")}
      </CentredText>
    </View>
  );
}

const styles = StyleSheet.create({ page: { justifyContent: "center" } });
