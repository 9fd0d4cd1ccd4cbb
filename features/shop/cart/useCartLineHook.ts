import { useSyncExternalStore } from "react";

import { subscribe } from "../../../data/store/tree";
import { isLineChanging, lineOf, wantedOf } from "./cart";

/** What the cart holds of one variant. Changes of other lines don't draw its reader anew. */
export function useCartLineHook(variantId = "") {
  const id = useSyncExternalStore(subscribe, () => lineOf(variantId)?.id);
  const quantity = useSyncExternalStore(subscribe, () => wantedOf(variantId));
  const loader = useSyncExternalStore(subscribe, () => isLineChanging(variantId));
  return { cartItem: id && quantity ? { id, quantity } : null, loader };
}
