import { useNavigation } from "@react-navigation/native";

import { ContainerView } from "../../../components/ContainerView";
import { links } from "../../../platform/links/links";
import { useCartActionsHook } from "../cart/useCartActionsHook";
import { useCartRequest } from "../cart/useCartRequest";
import { KestoProductListLayout } from "./KestoProductListLayout";
import { useKestoStoreHook } from "./useKestoStoreHook";

const openEmailApp = async (recipientEmail: string) => {
  const url = `mailto:${recipientEmail}`;
  if (await links.canOpen(url)) await links.open(url);
};

/** The start page of the shop. */
export function KestoStore() {
  const { navigate } = useNavigation();
  useCartRequest();
  const { groupedProducts, result, refetch, loadMore, isRefresh } = useKestoStoreHook();
  const actions = useCartActionsHook({ navigateTo: "KestoStore" });

  return (
    <ContainerView>
      <KestoProductListLayout
        {...actions}
        groupedProducts={groupedProducts}
        result={result}
        isRefresh={isRefresh}
        onRefresh={() => refetch({ refresh: true })}
        onLoadMore={loadMore}
        onProductCardPress={(productId) => navigate("KestoProductDetails", { productId })}
        onContactSupport={(supportEmail) => void openEmailApp(supportEmail).catch(() => undefined)}
      />
    </ContainerView>
  );
}
