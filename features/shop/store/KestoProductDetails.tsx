import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";

import { ContainerView } from "../../../components/ContainerView";
import type { RouteParams } from "../../../data/records/routes";
import { useCartActionsHook } from "../cart/useCartActionsHook";
import { useCartRequest } from "../cart/useCartRequest";
import { KestoProductDetailLayout } from "./KestoProductDetailLayout";
import { useProductHook } from "./useProductHook";

export function KestoProductDetails() {
  const { productId } = useRoute<RouteProp<RouteParams, "KestoProductDetails">>().params ?? {};
  const { navigate } = useNavigation();
  useCartRequest();
  const { productDetail, result, refetch } = useProductHook(productId);
  const actions = useCartActionsHook({ navigateTo: "KestoProductDetails", navigateParams: { productId } });

  return (
    <ContainerView>
      <KestoProductDetailLayout
        {...actions}
        product={productDetail}
        result={result}
        onRefresh={refetch}
        onExploreNow={() => navigate("KestoStore")}
      />
    </ContainerView>
  );
}
