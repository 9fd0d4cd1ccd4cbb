import { getStoreState } from "../../../data/store/storeState";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { groupData } from "../../../data/utilities/lists";
import { PRODUCTS_PER_PAGE, storefrontRequests } from "../storefrontRequests";

const emptyPage = { items: [], next_page: null, cursor: null };

/** Fetches the products in the shop of Kestoria ("Kesto") page by page, and groups them by type. */
export function useKestoStoreHook() {
  const { result, refetch, loadMore, isRefresh } = useEndpoint("GET_STORE_PRODUCTS_API", {
    defaultData: emptyPage,
    pagination: { size: PRODUCTS_PER_PAGE },
    buildCall({ page }) {
      const previousPage = page > 1 ? getStoreState().GET_STORE_PRODUCTS_API?.data : null;
      return {
        request: storefrontRequests.fetchProducts(page, (previousPage as typeof emptyPage | null)?.cursor ?? null),
      };
    },
  });
  const products = result.data.items;
  return { products, groupedProducts: groupData(products, "productType"), result, refetch, loadMore, isRefresh };
}
