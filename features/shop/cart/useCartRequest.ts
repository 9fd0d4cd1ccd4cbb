import { useEndpoint } from "../../../data/store/useEndpoint";
import { refreshCart } from "./cart";

async function fetchCart() {
  if (!(await refreshCart())) throw new Error("The cart can’t be loaded right now");
  return { status: 200, data: true };
}

/** Requests the cart from the shop, and returns the state of this request. To read the cart itself, call `useCart`. */
export const useCartRequest = () =>
  useEndpoint("GET_STORE_CART_API", {
    defaultData: undefined,
    buildCall: () => ({ request: { asyncFunction: fetchCart } }),
  });
