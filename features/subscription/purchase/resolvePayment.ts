import { reportProblem } from "../../../data/reportProblem";
import { addBoughtSubscription } from "../../../data/session/subscriptions";
import { getDashboard } from "../../../data/store/dashboardState";
import { createSerialQueue } from "../../../data/utilities/createSerialQueue";
import { canPaymentArrive, type Purchase } from "./Purchase";
import { createOrder, type OrderResult } from "./platformOrders";
import { postPurchase } from "./postPurchase";
import { purchaseResults } from "./purchaseResults";
import { savedPurchases } from "./savedPurchases";

export const getCurrentUserId = () => String(getDashboard().profile.id ?? "");

/** Sends one request at a time to the subscription platform, so that orders for the same payment never overlap. */
export const enqueuePlatformCall = createSerialQueue();

const addRefusedPurchase = (purchase: Purchase, message: string) =>
  purchaseResults.refused.set((all) => [
    ...all.filter((other) => other.purchase.id !== purchase.id),
    { purchase, message },
  ]);

/** Orders the subscription for a payment, and handles the result. */
export async function resolvePayment(purchase: Purchase): Promise<OrderResult> {
  const order = await createOrder(purchase);
  const isCurrentUser = getCurrentUserId() === purchase.reader;
  if (order.outcome === "ordered") {
    const orderedPurchase = { ...purchase, subscription: order.subscription };
    await savedPurchases.save(orderedPurchase).catch(reportProblem);
    if (isCurrentUser && purchase.kind !== "gift") addBoughtSubscription(order.subscription);
    if (isCurrentUser) postPurchase.start(orderedPurchase);
  }
  if (order.outcome === "unpaid" && !canPaymentArrive(purchase))
    await savedPurchases.remove(purchase.id).catch(reportProblem);
  if (order.outcome === "refused" && isCurrentUser) addRefusedPurchase(purchase, order.message);
  return order;
}
