import { getDashboard } from "../../../data/store/tree";
import { useAnswer } from "../../../data/store/useAnswer";
import { groupData } from "../../../data/utilities/lists";
import { PRODUCTS_PAGE, storefront } from "../storefront";

const none = { items: [], next_page: null, cursor: null };

/** Everything that the merch store sells. */
export function useKestoStoreHook() {
  const { answer, load, loadMore, isRefresh } = useAnswer("GET_STORE_PRODUCTS_API", {
    empty: none,
    pages: { size: PRODUCTS_PAGE },
    ask({ page }) {
      const cursor = page > 1 ? getDashboard().GET_STORE_PRODUCTS_API?.data : null;
      return { request: storefront.products(page, (cursor as typeof none | null)?.cursor ?? null) };
    },
  });
  const products = answer.data.items;
  return { products, groupedProducts: groupData(products, "productType"), answer, load, loadMore, isRefresh };
}
