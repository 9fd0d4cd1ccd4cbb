import { isPossiblyPaid, type Purchase } from "./Purchase";
import { getCurrentUserId, completePurchase } from "./completePurchase";
import { postPurchaseFlow } from "./postPurchaseFlow";
import { savedPurchases } from "./savedPurchases";
import { isFinal, type OrderResult } from "./subscriptionOrders";

/** Callbacks of the checkout on the payment screen. */
interface CheckoutCallbacks {
  /** Returns whether the checkout already handles this purchase. */
  isHandling(purchase: Purchase): boolean;
  onOrderResult(purchase: Purchase, orderResult: OrderResult): void;
}

/** Tries to complete the user's saved purchases. Returns undefined if the user has logged out. */
export async function completeUnfinishedPurchases({ isHandling, onOrderResult }: CheckoutCallbacks) {
  const summary = {
    /** It is still unknown whether one of the purchases is paid, for example because a request has failed. */
    isAnyUnconfirmed: false,
    /** The user has just opened a payment page, so a payment may still arrive. */
    isAnyPossiblyPaid: false,
  };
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
    summary.isAnyUnconfirmed ||= orderResult.outcome === "unconfirmed";
    summary.isAnyPossiblyPaid ||= !isFinal(orderResult) && isPossiblyPaid(purchase);
  }
  return summary;
}
