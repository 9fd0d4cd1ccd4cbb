import { useSyncExternalStore } from "react";

import { subscribe } from "../../../data/store/storeState";
import { isLineChanging, findCartLine, getRequestedQuantity } from "./cart";

/**
 * Returns the cart item for a product variant, and whether its quantity is changing. Doesn't re-render when other cart
 * items change.
 */
export function useCartLineHook(variantId = "") {
  const id = useSyncExternalStore(subscribe, () => findCartLine(variantId)?.id);
  const quantity = useSyncExternalStore(subscribe, () => getRequestedQuantity(variantId));
  const isChanging = useSyncExternalStore(subscribe, () => isLineChanging(variantId));
  return { cartItem: id && quantity ? { id, quantity } : null, isChanging };
}
