import { useNavigation } from "@react-navigation/native";

import { EmptyStateWithAction } from "../../../components/loading/EmptyStateWithAction";
import { useTranslation } from "../../../i18n/useTranslation";

const emptyCartImage = require("../../../src/assets/images/store.webp");

export function EmptyCart() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  return (
    <EmptyStateWithAction
      vector={emptyCartImage}
      title={t("shop:emptyCart")}
      des={t("shop:emptyCartText")}
      buttonText={t("shop:exploreItems")}
      onPress={() => navigate("KestoStore")}
    />
  );
}
