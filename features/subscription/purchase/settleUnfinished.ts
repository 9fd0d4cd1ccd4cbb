import { finishing } from "./finishing";
import { keptPurchases } from "./keptPurchases";
import { isOver, type Order } from "./platformOrders";
import { isAwaited, type Purchase } from "./Purchase";
import { readerIdNow, settle } from "./settle";

/** What the payment's screen has to do with a purchase. */
interface OnScreen {
  /** It asks for this one by itself. */
  isBusyWith(purchase: Purchase): boolean;
  hear(purchase: Purchase, order: Order): void;
}

/** Goes on with all that the reader has begun to pay. Tells what is still open, or nothing when they have left. */
export async function settleUnfinished({ isBusyWith, hear }: OnScreen) {
  const open = { isDoubtful: false, hasAwaited: false };
  for (const purchase of await keptPurchases.of(readerIdNow())) {
    if (readerIdNow() !== purchase.reader) return;
    if (finishing.has(purchase.id)) continue;
    if (purchase.subscription) {
      finishing.begin(purchase);
      continue;
    }
    if (isBusyWith(purchase)) continue;
    const order = await settle(purchase);
    hear(purchase, order);
    open.isDoubtful ||= order.outcome === "unanswered";
    open.hasAwaited ||= !isOver(order) && isAwaited(purchase);
  }
  return open;
}
