import { useNavigation } from "@react-navigation/native";

import { ContainerView } from "../../../components/ContainerView";
import { links } from "../../../platform/links/links";
import { useScreenContext } from "../../../theme/shell/useScreenContext";
import { useCartActionsHook } from "../cart/useCartActionsHook";
import { useCartHook } from "../cart/useCartHook";
import { KestoProductListLayout } from "./KestoProductListLayout";
import { useKestoStoreHook } from "./useKestoStoreHook";

const writeTo = async (address: string) => {
  const url = `mailto:${address}`;
  if (await links.canOpen(url)) await links.open(url);
};

/** The merch store's front page. */
export function KestoStore() {
  const { navigate } = useNavigation();
  useScreenContext("KestoStore");
  useCartHook();
  const { groupedProducts, answer, load, loadMore, isRefresh } = useKestoStoreHook();
  const actions = useCartActionsHook({ navigateTo: "KestoStore" });

  return (
    <ContainerView>
      <KestoProductListLayout
        {...actions}
        groupedProducts={groupedProducts}
        answer={answer}
        isRefresh={isRefresh}
        onRefresh={() => load({ refresh: true })}
        onMore={loadMore}
        onProductCardPress={(productId) => navigate("KestoProductDetails", { productId })}
        onContactSupport={(address) => void writeTo(address).catch(() => undefined)}
      />
    </ContainerView>
  );
}
