import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { useCartActionsHook, useKestoStoreHook } from "../../data/hooksIndex";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { Button } from "../Button";
import { Text } from "../text/Text";
import { ProductRow } from "./ProductRow";

/** The merch store's goods, as presents beside others. Nothing is shown of a store without any. */
export function Merchandise() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space } = useRhythm();
  const { products, loadMore } = useKestoStoreHook();
  const actions = useCartActionsHook({ navigateTo: "KestoStore" });
  if (!products.length) return null;

  return (
    <View style={{ gap: space.apart }}>
      <Text accessibilityRole="header" set="semiBold.h5" style={{ paddingHorizontal: space.edge }}>
        {t("shop:giftMerchandise")}
      </Text>
      <ProductRow
        {...actions}
        products={products}
        onMore={loadMore}
        onPress={(productId) => navigate("KestoProductDetails", { productId })}
      />
      <View style={{ paddingHorizontal: space.edge }}>
        <Button
          fullWidth
          border
          value={t("shop:viewMore")}
          accessibilityHint={t("shop:viewMoreHint")}
          onClick={() => navigate("KestoStore")}
        />
      </View>
    </View>
  );
}
