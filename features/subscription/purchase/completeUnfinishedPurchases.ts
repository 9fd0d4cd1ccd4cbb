import { isPossiblyPaid, type Purchase } from "./Purchase";
import { getCurrentUserId, completePurchase } from "./completePurchase";
import { postPurchaseFlow } from "./postPurchaseFlow";
import { savedPurchases } from "./savedPurchases";
import { isFinal, type OrderResult } from "./subscriptionOrders";

/** Callbacks of the checkout on the payment screen. */
interface CheckoutCallbacks {
  /** Returns whether the checkout already handles this purchase. */
  isHandling(purchase: Purchase): boolean;
  onOrderResult(purchase: Purchase, order: OrderResult): void;
}

/**
 * Tries to complete the user's saved purchases. Returns two flags: whether any payment is unconfirmed, and whether the
 * user may have just paid for one of them. Returns undefined if the user has logged out.
 */
export async function completeUnfinishedPurchases({ isHandling, onOrderResult }: CheckoutCallbacks) {
  const status = { hasUnconfirmed: false, hasPossiblyPaidPurchase: false };
  for (const purchase of await savedPurchases.loadFor(getCurrentUserId())) {
    if (getCurrentUserId() !== purchase.reader) return;
    if (postPurchaseFlow.has(purchase.id)) continue;
    if (purchase.subscription) {
      postPurchaseFlow.start(purchase);
      continue;
    }
    if (isHandling(purchase)) continue;
    const orderResult = await completePurchase(purchase);
    onOrderResult(purchase, orderResult);
    status.hasUnconfirmed ||= orderResult.outcome === "unconfirmed";
    status.hasPossiblyPaidPurchase ||= !isFinal(orderResult) && isPossiblyPaid(purchase);
  }
  return status;
}
