import type { StoreProduct } from "../../../data/records/shop";
import { getStoreState } from "../../../data/store/storeState";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { decodeBase64 } from "../../../data/utilities/base64";
import { storefront } from "../storefront";

/** Push notifications contain the product's ID in Base64. */
function toGlobalId(id: string) {
  if (id.startsWith("gid:")) return id;
  try {
    return decodeBase64(id);
  } catch {
    return id;
  }
}

/** Fetches a product. Until the response arrives, returns the product from the product list. */
export function useProductHook(productId?: string) {
  const id = productId ? toGlobalId(productId) : null;
  const { result, refetch } = useEndpoint("GET_STORE_PRODUCT_API", {
    id,
    defaultData: null,
    buildCall: () => ({ request: storefront.product(id ?? "") }),
  });
  const productList = getStoreState().GET_STORE_PRODUCTS_API?.data as { items: readonly StoreProduct[] } | undefined;
  const isLoaded = !result.initialState && !result.loader && result.failedWith === undefined;
  const listedProduct = isLoaded ? null : productList?.items.find((product) => product.id === id);
  return { productDetail: result.data ?? listedProduct ?? null, result, refetch };
}
