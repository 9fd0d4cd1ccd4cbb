import type { StoreProduct } from "../../../data/records/shop";
import { getStoreState } from "../../../data/store/storeState";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { decodeBase64 } from "../../../data/utilities/base64";
import { storefrontRequests } from "../storefrontRequests";

/** Returns the product's global ID in the storefront ("gid:…"). Push notifications contain this ID in Base64. */
function toGlobalId(productId: string) {
  if (productId.startsWith("gid:")) return productId;
  try {
    return decodeBase64(productId);
  } catch {
    return productId;
  }
}

/** Fetches a product. Until the response arrives, returns the product from the product list. */
export function useProductHook(productId?: string) {
  const globalId = productId ? toGlobalId(productId) : null;
  const { result, refetch } = useEndpoint("GET_STORE_PRODUCT_API", {
    id: globalId,
    defaultData: null,
    buildCall: () => ({ request: storefrontRequests.fetchProduct(globalId ?? "") }),
  });
  const productList = getStoreState().GET_STORE_PRODUCTS_API?.data as { items: readonly StoreProduct[] } | undefined;
  const isLoaded = !result.initialState && !result.loader && result.httpErrorStatus === undefined;
  const listedProduct = isLoaded ? null : productList?.items.find((product) => product.id === globalId);
  return { productDetail: result.data ?? listedProduct ?? null, result, refetch };
}
