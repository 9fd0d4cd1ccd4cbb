import { getRunningSubscriptions } from "../../../data/plans/getRunningSubscriptions";
import { fetchLatestSubscriptions } from "../../../data/plans/planData";
import type { UserSubscription } from "../../../data/records/subscription";
import type { Payment } from "../../../platform/vendors/payments";
import type { CheckoutState } from "./CheckoutState";
import { canPaymentArrive, isPossiblyPaid, isSamePurchase, type Purchase, type PurchaseSelection } from "./Purchase";
import { getCurrentUserId, completePurchase } from "./completePurchase";
import { savedPurchases } from "./savedPurchases";
import { fetchOrderPreview, isFinal, type Price } from "./subscriptionOrders";

/** A purchase with its price and the data that the gateway needs. */
export interface PricedPurchase {
  purchase: Purchase;
  price: Price;
  /** Passed to the gateway. */
  payment: Payment;
}

const isForCurrentUser = ({ kind }: PurchaseSelection) => kind === "subscription" || kind === "student";

/** Returns true if the user wants to buy a subscription for themselves, but already has a recurring one. */
export const isDuplicateSubscription = (selection: PurchaseSelection, subscriptions: readonly UserSubscription[]) =>
  isForCurrentUser(selection) && getRunningSubscriptions(subscriptions).recurring.length > 0;

/**
 * Completes the user's earlier purchases if their payments have arrived, checks for a running subscription, then
 * fetches the price. Returns undefined if the user has selected another plan or provider in the meantime, or has left
 * the payment screen.
 */
export async function prepareCheckout(
  selection: PurchaseSelection,
  isStillSelected: () => boolean,
): Promise<{ state: CheckoutState; pricedPurchase?: PricedPurchase } | undefined> {
  const userId = getCurrentUserId();
  /** An earlier, unpaid purchase of the same selection. Its payment is reused, so that the user can't pay twice. */
  let reusablePurchase: Purchase | undefined;
  let isEarlierPurchasePossiblyPaid = false;
  for (const earlierPurchase of await savedPurchases.loadFor(userId)) {
    if (earlierPurchase.subscription) continue;
    const earlierOrderResult = await completePurchase(earlierPurchase);
    if (!isStillSelected()) return;
    if (isFinal(earlierOrderResult)) return { state: { status: "closed" } }; // the thank-you page or error message of the earlier purchase opens instead
    if (earlierOrderResult.outcome === "unconfirmed")
      return { state: { status: "unconfirmed", paymentId: earlierPurchase.id, message: earlierOrderResult.message } };
    if (isSamePurchase(earlierPurchase, selection) && canPaymentArrive(earlierPurchase))
      reusablePurchase = earlierPurchase;
    isEarlierPurchasePossiblyPaid ||= isPossiblyPaid(earlierPurchase);
  }

  const subscriptions = isForCurrentUser(selection) ? await fetchLatestSubscriptions() : [];
  if (!isStillSelected()) return;
  if (!subscriptions) return { state: { status: "priceFailed", message: "" } };
  if (isDuplicateSubscription(selection, subscriptions)) return { state: { status: "alreadySubscribed" } };

  const preview = await fetchOrderPreview(selection, reusablePurchase?.id);
  if (!isStillSelected()) return;
  if (!preview.price) return { state: { status: "priceFailed", message: preview.errorMessage } };
  const { price, payment } = preview;
  const purchase =
    reusablePurchase?.id === payment.id
      ? reusablePurchase
      : { ...selection, id: payment.id, reader: userId, startedAt: Date.now() };
  await savedPurchases.save(purchase);
  return {
    state: { status: "ready", price, isPossiblyPaid: isEarlierPurchasePossiblyPaid },
    pricedPurchase: { purchase, price, payment },
  };
}
