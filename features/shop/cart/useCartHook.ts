import { useAnswer } from "../../../data/store/useAnswer";
import { refreshCart } from "./cart";

async function findCart() {
  if (!(await refreshCart())) throw new Error("The cart can't be had for now");
  return { status: 200, data: true };
}

/** Fetches the reader's cart for a screen that shows it: `useCart` tells what is in it. */
export const useCartHook = () =>
  useAnswer("GET_STORE_CART_API", { empty: undefined, ask: () => ({ request: { asyncFunction: findCart } }) });
