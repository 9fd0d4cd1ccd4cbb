import { reportProblem } from "../../../data/reportProblem";
import { addBoughtSubscription } from "../../../data/session/subscriptions";
import { getStoreState } from "../../../data/store/storeState";
import { createSerialQueue } from "../../../data/utilities/createSerialQueue";
import { canPaymentArrive, type Purchase } from "./Purchase";
import { createOrder, type OrderResult } from "./platformOrders";
import { postPurchaseFlow } from "./postPurchaseFlow";
import { purchaseResults } from "./purchaseResults";
import { savedPurchases } from "./savedPurchases";

export const getCurrentUserId = () => String(getStoreState().profile.id ?? "");

/** Sends requests to the subscription platform one at a time, so that a payment is never ordered twice at once. */
export const enqueuePlatformCall = createSerialQueue();

const addRefusedPurchase = (purchase: Purchase, message: string) =>
  purchaseResults.refused.set((all) => [
    ...all.filter((other) => other.purchase.id !== purchase.id),
    { purchase, message },
  ]);

/** Orders the subscription for a payment, and handles the result. */
export async function resolvePayment(purchase: Purchase): Promise<OrderResult> {
  const orderResult = await createOrder(purchase);
  const isCurrentUser = getCurrentUserId() === purchase.reader;
  if (orderResult.outcome === "ordered") {
    const orderedPurchase = { ...purchase, subscription: orderResult.subscription };
    await savedPurchases.save(orderedPurchase).catch(reportProblem);
    if (isCurrentUser && purchase.kind !== "gift") addBoughtSubscription(orderResult.subscription);
    if (isCurrentUser) postPurchaseFlow.start(orderedPurchase);
  }
  if (orderResult.outcome === "unpaid" && !canPaymentArrive(purchase))
    await savedPurchases.remove(purchase.id).catch(reportProblem);
  if (orderResult.outcome === "refused" && isCurrentUser) addRefusedPurchase(purchase, orderResult.message);
  return orderResult;
}
