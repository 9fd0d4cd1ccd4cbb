import { reportProblem } from "../../../data/reportProblem";
import { addBoughtSubscription } from "../../../data/session/subscriptions";
import { getStoreState } from "../../../data/store/storeState";
import { createSerialQueue } from "../../../data/utilities/createSerialQueue";
import { canPaymentArrive, type Purchase } from "./Purchase";
import { postPurchaseFlow } from "./postPurchaseFlow";
import { purchaseResults } from "./purchaseResults";
import { savedPurchases } from "./savedPurchases";
import { createOrder, type OrderResult } from "./subscriptionOrders";

export const getCurrentUserId = () => String(getStoreState().profile.id ?? "");

/** Runs one task at a time, so that two tasks never request the subscription for the same payment simultaneously. */
export const enqueuePurchaseTask = createSerialQueue();

const addRefusedPurchase = (purchase: Purchase, message: string) =>
  purchaseResults.refused.set((refusedPurchases) => [
    ...refusedPurchases.filter((other) => other.purchase.id !== purchase.id),
    { purchase, message },
  ]);

/**
 * Requests the subscription for a purchase, and handles the response. The subscription platform only creates the
 * subscription if the user's payment has arrived.
 */
export async function completePurchase(purchase: Purchase): Promise<OrderResult> {
  const orderResult = await createOrder(purchase);
  const isCurrentUser = getCurrentUserId() === purchase.reader;
  if (orderResult.outcome === "ordered") {
    const purchaseWithSubscription = { ...purchase, subscription: orderResult.subscription };
    await savedPurchases.save(purchaseWithSubscription).catch(reportProblem);
    if (isCurrentUser && purchase.kind !== "gift") addBoughtSubscription(orderResult.subscription);
    if (isCurrentUser) postPurchaseFlow.start(purchaseWithSubscription);
  }
  if (orderResult.outcome === "unpaid" && !canPaymentArrive(purchase))
    await savedPurchases.remove(purchase.id).catch(reportProblem);
  if (orderResult.outcome === "refused" && isCurrentUser) addRefusedPurchase(purchase, orderResult.message);
  return orderResult;
}
