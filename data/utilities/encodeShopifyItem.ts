import { encodeBase64 } from "./base64";

interface StoreItem {
  /** For example "Product". */
  type?: string | null;
  id?: string | number | null;
  /** Global id of the item, if known. */
  graphqlUrl?: string | null;
}

/** Encodes an id for the storefront, which expects global ids in Base64. */
export function encodeShopifyItem({ type, id, graphqlUrl }: StoreItem) {
  if (!graphqlUrl && !(type && id)) return null;
  try {
    return encodeBase64(graphqlUrl || `gid://shopify/${type}/${id}`);
  } catch {
    return null;
  }
}
