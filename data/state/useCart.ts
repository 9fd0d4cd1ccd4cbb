import type { StoreLineItem } from "../records/shop";
import { DASHBOARD_REDUCER, useQuery } from "../store";

/** Returns the cart with the quantities that the user has requested, even if the storefront hasn't confirmed them. */
export function useCart() {
  const { checkout, pendingQuantities } = useQuery(DASHBOARD_REDUCER, {
    requiredKey: ["checkout", "pendingQuantities"],
  });
  const getQuantity = ({ variant, quantity }: StoreLineItem) => pendingQuantities[variant.id] ?? quantity;
  const lineItems = checkout.lineItems
    .filter((line) => getQuantity(line) > 0)
    .map((line) => (getQuantity(line) === line.quantity ? line : { ...line, quantity: getQuantity(line) }));
  return {
    checkout: { ...checkout, lineItems },
    /** IDs of the variants whose new quantity is not confirmed yet. */
    variantIdsWithPendingChange: Object.keys(pendingQuantities),
  };
}
