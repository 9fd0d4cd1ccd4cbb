import { StyleSheet, View } from "react-native";

import { CommonLoader } from "../../../components/loading/CommonLoader";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useWindowSizes } from "../../../theme/useWindowSizes";

/** While a payment is under way nothing else can be done with the cart. */
export function Loading({ isPaying }: { isPaying: boolean }) {
  const { t } = useTranslation();
  const { hp } = useWindowSizes();
  const { space } = useRhythm();
  return (
    <View style={[styles.page, { height: hp(100), padding: space.edge }]}>
      <CommonLoader height={80} />
      <Text accessibilityLiveRegion="polite" set="regular.h7" style={styles.words}>
        {t(isPaying ? "shop:paying" : "shop:askingOrder")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ page: { justifyContent: "center" }, words: { textAlign: "center" } });
