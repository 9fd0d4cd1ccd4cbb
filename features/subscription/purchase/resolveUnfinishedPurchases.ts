import { isPaymentExpected, type Purchase } from "./Purchase";
import { isFinal, type OrderResult } from "./platformOrders";
import { postPurchase } from "./postPurchase";
import { getCurrentUserId, resolvePayment } from "./resolvePayment";
import { savedPurchases } from "./savedPurchases";

/** Callbacks of the checkout on the payment screen. */
interface CheckoutCallbacks {
  /** Returns whether the checkout already handles this purchase. */
  isHandling(purchase: Purchase): boolean;
  onOrderResult(purchase: Purchase, order: OrderResult): void;
}

/**
 * Resumes the user's saved purchases. Returns whether payments are still unconfirmed or expected, or undefined if the
 * user has logged out.
 */
export async function resolveUnfinishedPurchases({ isHandling, onOrderResult }: CheckoutCallbacks) {
  const status = { hasUnconfirmed: false, hasExpectedPayment: false };
  for (const purchase of await savedPurchases.loadFor(getCurrentUserId())) {
    if (getCurrentUserId() !== purchase.reader) return;
    if (postPurchase.has(purchase.id)) continue;
    if (purchase.subscription) {
      postPurchase.start(purchase);
      continue;
    }
    if (isHandling(purchase)) continue;
    const order = await resolvePayment(purchase);
    onOrderResult(purchase, order);
    status.hasUnconfirmed ||= order.outcome === "unconfirmed";
    status.hasExpectedPayment ||= !isFinal(order) && isPaymentExpected(purchase);
  }
  return status;
}
