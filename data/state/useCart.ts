import type { StoreLineItem } from "../records/shop";
import { DASHBOARD_REDUCER, useQuery } from "../store";

/** The cart as the reader wants it, which the storefront may not know yet. */
export function useCart() {
  const { checkout, cartWishes } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["checkout", "cartWishes"] });
  const quantityOf = ({ variant, quantity }: StoreLineItem) => cartWishes[variant.id] ?? quantity;
  const lineItems = checkout.lineItems
    .filter((line) => quantityOf(line) > 0)
    .map((line) => (quantityOf(line) === line.quantity ? line : { ...line, quantity: quantityOf(line) }));
  return {
    checkout: { ...checkout, lineItems },
    /** The variants that are on their way to the storefront. */
    changing: Object.keys(cartWishes),
  };
}
