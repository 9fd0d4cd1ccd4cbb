import { useSyncExternalStore } from "react";

import { subscribe } from "../../../data/store/dashboardState";
import { isLineChanging, findCartLine, getRequestedQuantity } from "./cart";

/** Returns the cart's line for a variant. Changes to other lines don't cause a re-render. */
export function useCartLineHook(variantId = "") {
  const id = useSyncExternalStore(subscribe, () => findCartLine(variantId)?.id);
  const quantity = useSyncExternalStore(subscribe, () => getRequestedQuantity(variantId));
  const loader = useSyncExternalStore(subscribe, () => isLineChanging(variantId));
  return { cartItem: id && quantity ? { id, quantity } : null, loader };
}
