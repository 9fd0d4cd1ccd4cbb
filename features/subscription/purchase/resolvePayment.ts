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

/** The platform is asked for one thing after the other, so that no payment is ordered twice at once. */
export const enqueuePlatformCall = createSerialQueue();

const addRefusedPurchase = (purchase: Purchase, message: string) =>
  purchaseResults.refused.set((all) => [
    ...all.filter((other) => other.purchase.id !== purchase.id),
    { purchase, message },
  ]);

/** Asks the platform what has become of a payment, and acts on it. */
export async function resolvePayment(purchase: Purchase): Promise<OrderResult> {
  const order = await createOrder(purchase);
  const isCurrentUser = getCurrentUserId() === purchase.reader;
  if (order.outcome === "ordered") {
    const ordered = { ...purchase, subscription: order.subscription };
    await savedPurchases.save(ordered).catch(reportProblem);
    if (isCurrentUser && purchase.kind !== "gift") addBoughtSubscription(order.subscription);
    if (isCurrentUser) postPurchase.start(ordered);
  }
  if (order.outcome === "unpaid" && !canPaymentArrive(purchase))
    await savedPurchases.remove(purchase.id).catch(reportProblem);
  if (order.outcome === "refused" && isCurrentUser) addRefusedPurchase(purchase, order.message);
  return order;
}
