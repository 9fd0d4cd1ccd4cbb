import type { StoreCheckout } from "../../../data/records/shop";
import { callEventAnalytics } from "../../../platform/vendors/analytics";

const eventNames = {
  addToCart: "add_to_cart",
  removeCart: "remove_from_cart",
  viewCart: "view_cart",
  beginCheckout: "begin_checkout",
  logPurchase: "purchase",
} as const;

/** Sends an analytics event with the cart's items, unless the cart is empty. */
export function logCartEvent(type: keyof typeof eventNames, cart: StoreCheckout, orderId?: string | number) {
  if (!cart.lineItems.length) return;
  callEventAnalytics("logEvent", eventNames[type], {
    currency: (type !== "addToCart" && cart.currencyCode) || "INR",
    value: Number(cart.totalPrice?.amount) || 0,
    items: cart.lineItems.map(({ variant, quantity }) => ({
      item_id: variant.id,
      item_name: variant.title,
      price: Number(variant.price.amount),
      quantity,
    })),
    ...(type === "logPurchase" && { transaction_id: String(orderId) }),
  });
}
