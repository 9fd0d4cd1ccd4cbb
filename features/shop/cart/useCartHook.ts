import { useEndpoint } from "../../../data/store/useEndpoint";
import { refreshCart } from "./cart";

async function fetchCart() {
  if (!(await refreshCart())) throw new Error("The cart can’t be loaded right now");
  return { status: 200, data: true };
}

/** Fetches the cart and returns the state of the request. To read the cart itself, call `useCart`. */
export const useCartHook = () =>
  useEndpoint("GET_STORE_CART_API", {
    defaultData: undefined,
    buildCall: () => ({ request: { asyncFunction: fetchCart } }),
  });
