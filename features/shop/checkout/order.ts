import type { ShippingAddress } from "../../../data/records/shop";
import { sharedValue } from "../../../data/state/sharedValue";
import { request } from "../../../data/store/request";
import { changeDashboard, getDashboard } from "../../../data/store/tree";
import { cartSettled, clearCart } from "../cart/cart";
import { reportCart } from "../cart/reportCart";

/** "unknown" when no answer came. */
type OrderState = "paid" | "open" | "unknown";

async function askNow(): Promise<OrderState> {
  const { openOrder } = getDashboard();
  if (!openOrder) return "open";
  const { success, failure } = await request("GET_DRAFT_ORDER_STATUS_API", {
    request: { params: { id: openOrder.id } },
    dontUpdateReducer: true,
  });
  if (failure?.response?.status === 404) {
    changeDashboard((dashboard) => ({ ...dashboard, openOrder: null })); // the store has thrown it away
    return "open";
  }
  if (!success) return "unknown";
  if (success.data.data?.status !== "completed" || getDashboard().openOrder !== openOrder) return "open";
  changeDashboard((dashboard) => ({ ...dashboard, openOrder: null }));
  reportCart("logPurchase", openOrder.cart, openOrder.id);
  clearCart(openOrder.cart.lineItems);
  return "paid";
}

let asking: Promise<OrderState> | undefined;
/** Nobody should order again until it is known. */
export const isOrderAsked = sharedValue(false);

/** Whether the last order was paid. Once it was, what was ordered leaves the cart, and the order is no longer open. */
export function askStoreOrder() {
  isOrderAsked.set(true);
  return (asking ??= askNow().finally(() => {
    asking = undefined;
    isOrderAsked.set(false);
  }));
}

const VARIANT = "gid://shopify/ProductVariant/";

/**
 * Orders the cart. Gives the page on which it is paid, or what went wrong. An order that is still open keeps its page: the
 * store takes the money for it once, also when it learns late of a payment.
 */
export async function placeOrder(address?: ShippingAddress): Promise<{ invoice?: string; message?: string }> {
  await cartSettled();
  const { checkout, axProfile, openOrder } = getDashboard();
  const { email } = axProfile;
  const order = {
    line_items: checkout.lineItems.map(({ variant, quantity }) => ({
      variant_id: variant.id.replace(VARIANT, ""),
      quantity,
    })),
    customer: { first_name: address?.first_name, last_name: address?.last_name, email },
    email,
  };
  const asked = JSON.stringify([order, checkout.totalPrice]);
  if (openOrder?.asked === asked) return { invoice: openOrder.invoice };

  const { success, failure } = await request("POST_DRAFT_ORDER_API", {
    request: { payload: { order } },
    dontUpdateReducer: true,
  });
  const draft = success?.data.data?.draft_order;
  if (!draft?.id) return { message: failure?.message };
  const invoice = draft.invoice_url || checkout.webUrl;
  changeDashboard((dashboard) => ({ ...dashboard, openOrder: { id: draft.id ?? "", cart: checkout, invoice, asked } }));
  return { invoice };
}
