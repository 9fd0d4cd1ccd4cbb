import { encodeBase64 } from "./base64";

interface ShopifyItem {
  /** For example "Product". */
  type?: string | null;
  id?: string | number | null;
  /** The item's global id in Shopify's GraphQL API, if known, such as "gid://shopify/Product/1". */
  graphqlUrl?: string | null;
}

/** Encodes an item's id for the Shopify API, which expects global ids in Base64. */
export function encodeShopifyItem({ type, id, graphqlUrl }: ShopifyItem) {
  if (!graphqlUrl && !(type && id)) return null;
  try {
    return encodeBase64(graphqlUrl || `gid://shopify/${type}/${id}`);
  } catch {
    return null;
  }
}
