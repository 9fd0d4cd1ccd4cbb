import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { useCartActionsHook, useCartRequest, useKestoStoreHook } from "../../data/hooksIndex";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { Button } from "../Button";
import { Text } from "../text/Text";
import { ProductRow } from "./ProductRow";

/**
 * Shop products in a row that extends to the screen edges. The page must have a horizontal padding of `space.lg`.
 * Renders nothing if there are no products.
 */
export function Merchandise() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space } = useSpacing();
  const { products, loadMore } = useKestoStoreHook();
  useCartRequest();
  const actions = useCartActionsHook({ navigateTo: "KestoStore" });
  if (!products.length) return null;

  return (
    <View style={{ gap: space.md }}>
      <Text accessibilityRole="header" variant="semiBold.title">
        {t("shop:giftMerchandise")}
      </Text>
      <View style={{ marginHorizontal: -space.lg }}>
        <ProductRow
          {...actions}
          products={products}
          onLoadMore={loadMore}
          onPress={(productId) => navigate("KestoProductDetails", { productId })}
        />
      </View>
      <Button
        fullWidth
        border
        value={t("shop:viewMore")}
        accessibilityHint={t("shop:viewMoreHint")}
        onClick={() => navigate("KestoStore")}
      />
    </View>
  );
}
