import { useSyncExternalStore } from "react";

import { subscribe } from "../../../data/store/dashboardState";
import { isLineChanging, findCartLine, getRequestedQuantity } from "./cart";

/** What the cart holds of one variant. Changes of other lines don't draw its reader anew. */
export function useCartLineHook(variantId = "") {
  const id = useSyncExternalStore(subscribe, () => findCartLine(variantId)?.id);
  const quantity = useSyncExternalStore(subscribe, () => getRequestedQuantity(variantId));
  const loader = useSyncExternalStore(subscribe, () => isLineChanging(variantId));
  return { cartItem: id && quantity ? { id, quantity } : null, loader };
}
