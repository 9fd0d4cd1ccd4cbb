import { reportProblem } from "../../../data/reportProblem";
import { countBought } from "../../../data/session/subscriptions";
import { getDashboard } from "../../../data/store/tree";
import { oneByOne } from "../../../data/utilities/oneByOne";
import { finishing } from "./finishing";
import { keptPurchases } from "./keptPurchases";
import { purchaseNews } from "./news";
import { askOrder, type Order } from "./platformOrders";
import { canArrive, type Purchase } from "./Purchase";

export const readerIdNow = () => String(getDashboard().profile.id ?? "");

/** The platform is asked for one thing after the other, so that no payment is ordered twice at once. */
export const inTurn = oneByOne();

const tellRefused = (purchase: Purchase, message: string) =>
  purchaseNews.refused.set((all) => [
    ...all.filter((other) => other.purchase.id !== purchase.id),
    { purchase, message },
  ]);

/** Asks the platform what has become of a payment, and acts on it. */
export async function settle(purchase: Purchase): Promise<Order> {
  const order = await askOrder(purchase);
  const isHere = readerIdNow() === purchase.reader;
  if (order.outcome === "ordered") {
    const ordered = { ...purchase, subscription: order.subscription };
    await keptPurchases.keep(ordered).catch(reportProblem);
    if (isHere && purchase.kind !== "gift") countBought(order.subscription);
    if (isHere) finishing.begin(ordered);
  }
  if (order.outcome === "unpaid" && !canArrive(purchase)) await keptPurchases.forget(purchase.id).catch(reportProblem);
  if (order.outcome === "refused" && isHere) tellRefused(purchase, order.message);
  return order;
}
