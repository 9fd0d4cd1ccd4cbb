import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { Button } from "../../../components/Button";
import { EmptyState } from "../../../components/loading/EmptyState";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";

const bag = require("../../../src/assets/images/store.webp");

export function EmptyCart() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space } = useRhythm();
  return (
    <View style={{ padding: space.edge }}>
      <View>
        <EmptyState vector={bag} title={t("shop:emptyCart")} des={t("shop:emptyCartText")} />
      </View>
      <Button fullWidth border value={t("shop:exploreItems")} onClick={() => navigate("KestoStore")} />
    </View>
  );
}
