import { isPaymentExpected, type Purchase } from "./Purchase";
import { isFinal, type OrderResult } from "./platformOrders";
import { postPurchase } from "./postPurchase";
import { getCurrentUserId, resolvePayment } from "./resolvePayment";
import { savedPurchases } from "./savedPurchases";

/** What the payment's screen has to do with a purchase. */
interface CheckoutScreen {
  /** It asks for this one by itself. */
  isHandling(purchase: Purchase): boolean;
  onOrderResult(purchase: Purchase, order: OrderResult): void;
}

/** Goes on with all that the reader has begun to pay. Tells what is still open, or nothing when they have left. */
export async function resolveUnfinishedPurchases({ isHandling, onOrderResult }: CheckoutScreen) {
  const open = { hasUnconfirmed: false, hasExpectedPayment: false };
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
    open.hasUnconfirmed ||= order.outcome === "unconfirmed";
    open.hasExpectedPayment ||= !isFinal(order) && isPaymentExpected(purchase);
  }
  return open;
}
