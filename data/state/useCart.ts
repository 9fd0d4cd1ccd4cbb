import type { StoreLineItem } from "../records/shop";
import { DASHBOARD_REDUCER, useQuery } from "../store";

/** The cart as the reader wants it, which the storefront may not know yet. */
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
    /** The variants that are on their way to the storefront. */
    changingVariantIds: Object.keys(pendingQuantities),
  };
}
