import { useNavigation } from "@react-navigation/native";

import { EmptyWithStep } from "../../../components/loading/EmptyWithStep";
import { useTranslation } from "../../../i18n/useTranslation";

const bag = require("../../../src/assets/images/store.webp");

export function EmptyCart() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  return (
    <EmptyWithStep
      vector={bag}
      title={t("shop:emptyCart")}
      des={t("shop:emptyCartText")}
      step={t("shop:exploreItems")}
      onPress={() => navigate("KestoStore")}
    />
  );
}
