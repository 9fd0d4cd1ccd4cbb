import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";

import { ContainerView } from "../../../components/ContainerView";
import type { RouteParams } from "../../../data/records/routes";
import { useScreenContext } from "../../../theme/shell/useScreenContext";
import { useCartActionsHook } from "../cart/useCartActionsHook";
import { useCartHook } from "../cart/useCartHook";
import { KestoProductDetailLayout } from "./KestoProductDetailLayout";
import { useProductHook } from "./useProductHook";

/** One product of the merch store. */
export function KestoProductDetails() {
  const { productId } = useRoute<RouteProp<RouteParams, "KestoProductDetails">>().params ?? {};
  const { navigate } = useNavigation();
  useScreenContext("KestoProductDetails");
  useCartHook();
  const { productDetail, answer, load } = useProductHook(productId);
  const actions = useCartActionsHook({ navigateTo: "KestoProductDetails", navigateParams: { productId } });

  return (
    <ContainerView>
      <KestoProductDetailLayout
        {...actions}
        product={productDetail}
        answer={answer}
        onRefresh={load}
        onExploreNow={() => navigate("KestoStore")}
      />
    </ContainerView>
  );
}
