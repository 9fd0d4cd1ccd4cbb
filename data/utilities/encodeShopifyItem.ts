import { encodeBase64 } from "./base64";

interface StoreItem {
  /** Such as "Product". */
  type?: string | null;
  id?: string | number | null;
  /** The item's global id, where the server gave it. */
  graphqlUrl?: string | null;
}

/** The storefront takes ids in this form. */
export function encodeShopifyItem({ type, id, graphqlUrl }: StoreItem) {
  if (!graphqlUrl && !(type && id)) return null;
  try {
    return encodeBase64(graphqlUrl || `gid://shopify/${type}/${id}`);
  } catch {
    return null;
  }
}
