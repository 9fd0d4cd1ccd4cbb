import { getRunningSubscriptions } from "../../../data/plans/getRunningSubscriptions";
import { fetchLatestSubscriptions } from "../../../data/plans/planData";
import type { UserSubscription } from "../../../data/records/subscription";
import type { Payment } from "../../../platform/vendors/payments";
import type { CheckoutState } from "./CheckoutState";
import { canPaymentArrive, isPossiblyPaid, isSamePurchase, type Purchase, type PurchaseRequest } from "./Purchase";
import { getCurrentUserId, completePurchase } from "./completePurchase";
import { savedPurchases } from "./savedPurchases";
import { fetchOrderPreview, isFinal, type Price } from "./subscriptionOrders";

/** A purchase with its price and the data that the gateway needs. */
export interface Quote {
  purchase: Purchase;
  price: Price;
  /** Passed to the gateway. */
  payment: Payment;
}

const isForCurrentUser = ({ kind }: PurchaseRequest) => kind === "subscription" || kind === "student";

/** Returns true if the user wants to buy a subscription for themselves, but already has a recurring one. */
export const isDuplicateSubscription = (purchaseRequest: PurchaseRequest, subscriptions: readonly UserSubscription[]) =>
  isForCurrentUser(purchaseRequest) && getRunningSubscriptions(subscriptions).recurring.length > 0;

/**
 * Completes the user's earlier purchases if their payments have arrived, checks for a running subscription, then
 * fetches the price. Returns undefined if the user has selected another plan or provider in the meantime, or has left
 * the payment screen.
 */
export async function prepareCheckout(
  purchaseRequest: PurchaseRequest,
  isStillRequested: () => boolean,
): Promise<{ state: CheckoutState; quote?: Quote } | undefined> {
  const userId = getCurrentUserId();
  /**
   * An earlier purchase of the same plan that the user hasn't paid for. They can still do so, which avoids a second
   * payment.
   */
  let reusablePurchase: Purchase | undefined;
  let isAnyPossiblyPaid = false;
  for (const earlierPurchase of await savedPurchases.loadFor(userId)) {
    if (earlierPurchase.subscription) continue;
    const orderResult = await completePurchase(earlierPurchase);
    if (!isStillRequested()) return;
    if (isFinal(orderResult)) return { state: { step: "closed" } }; // the thank-you page or error message of the earlier purchase opens instead
    if (orderResult.outcome === "unconfirmed")
      return { state: { step: "unconfirmed", paymentId: earlierPurchase.id, message: orderResult.message } };
    if (isSamePurchase(earlierPurchase, purchaseRequest) && canPaymentArrive(earlierPurchase))
      reusablePurchase = earlierPurchase;
    isAnyPossiblyPaid ||= isPossiblyPaid(earlierPurchase);
  }

  const subscriptions = isForCurrentUser(purchaseRequest) ? await fetchLatestSubscriptions() : [];
  if (!isStillRequested()) return;
  if (!subscriptions) return { state: { step: "priceFailed", message: "" } };
  if (isDuplicateSubscription(purchaseRequest, subscriptions)) return { state: { step: "alreadySubscribed" } };

  const preview = await fetchOrderPreview(purchaseRequest, reusablePurchase?.id);
  if (!isStillRequested()) return;
  if (!preview.price) return { state: { step: "priceFailed", message: preview.errorMessage } };
  const { price, payment } = preview;
  const purchase =
    reusablePurchase?.id === payment.id
      ? reusablePurchase
      : { ...purchaseRequest, id: payment.id, reader: userId, startedAt: Date.now() };
  await savedPurchases.save(purchase);
  return {
    state: { step: "ready", price, isPossiblyPaid: isAnyPossiblyPaid },
    quote: { purchase, price, payment },
  };
}
