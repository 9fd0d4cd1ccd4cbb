import { useAnswer } from "../../../data/store/useAnswer";
import { getDashboard } from "../../../data/store/tree";
import { decodeBase64 } from "../../../data/utilities/base64";
import type { StoreProduct } from "../../../data/records/shop";
import { storefront } from "../storefront";

/** Messages give the id in Base64. */
function globalId(id: string) {
  if (id.startsWith("gid:")) return id;
  try {
    return decodeBase64(id);
  } catch {
    return id;
  }
}

/** One product. Who comes from the shop sees at once what stood on its card. */
export function useProductHook(productId?: string) {
  const id = productId ? globalId(productId) : null;
  const { answer, load } = useAnswer("GET_STORE_PRODUCT_API", {
    of: id,
    empty: null,
    ask: () => ({ request: storefront.product(id ?? "") }),
  });
  const listed = getDashboard().GET_STORE_PRODUCTS_API?.data as { items: readonly StoreProduct[] } | undefined;
  const isAnswered = !answer.initialState && !answer.loader && answer.failedWith === undefined;
  const known = isAnswered ? null : listed?.items.find((product) => product.id === id);
  return { productDetail: answer.data ?? known ?? null, answer, load };
}
