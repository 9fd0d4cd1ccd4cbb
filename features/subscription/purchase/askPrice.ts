import { newestSubscriptions } from "../../../data/plans/askPlans";
import { plansHeld } from "../../../data/plans/plansHeld";
import type { UserSubscription } from "../../../data/records/subscription";
import type { Payment } from "../../../platform/vendors/payments";
import type { CheckoutState } from "./CheckoutState";
import { keptPurchases } from "./keptPurchases";
import { askOffer, isOver, type Price } from "./platformOrders";
import { canArrive, isAwaited, isSame, type Purchase, type Wanted } from "./Purchase";
import { readerIdNow, settle } from "./settle";

/** What can be paid at once. */
export interface Quote {
  purchase: Purchase;
  price: Price;
  /** For the gateway. */
  payment: Payment;
}

const isForReader = ({ kind }: Wanted) => kind === "subscription" || kind === "student";

/** Whether the reader would pay twice, month after month. */
export const isDoubled = (wanted: Wanted, held: readonly UserSubscription[]) =>
  isForReader(wanted) && plansHeld(held).recurring.length > 0;

/**
 * All that comes before a payment: nothing that was paid earlier may be open any more, the reader must not hold such a
 * subscription, and the platform names the price. Nothing, once the reader has turned to something else.
 */
export async function askPrice(
  wanted: Wanted,
  isWanted: () => boolean,
): Promise<{ state: CheckoutState; quote?: Quote } | undefined> {
  const reader = readerIdNow();
  let same: Purchase | undefined;
  let hasAwaited = false;
  for (const earlier of await keptPurchases.of(reader)) {
    if (earlier.subscription) continue;
    const order = await settle(earlier);
    if (!isWanted()) return;
    if (isOver(order)) return { state: { at: "closed" } }; // its news take over
    if (order.outcome === "unanswered")
      return { state: { at: "unanswered", payment: earlier.id, message: order.message } };
    if (isSame(earlier, wanted) && canArrive(earlier)) same = earlier;
    hasAwaited ||= isAwaited(earlier);
  }

  const held = isForReader(wanted) ? await newestSubscriptions() : [];
  if (!isWanted()) return;
  if (!held) return { state: { at: "stuck", message: "" } };
  if (isDoubled(wanted, held)) return { state: { at: "held" } };

  const offer = await askOffer(wanted, same?.id);
  if (!isWanted()) return;
  if (!offer.price) return { state: { at: "stuck", message: offer.refusal } };
  const { price, payment } = offer;
  const purchase = same?.id === payment.id ? same : { ...wanted, id: payment.id, reader, startedAt: Date.now() };
  await keptPurchases.keep(purchase);
  return { state: { at: "ready", price, isAwaited: hasAwaited }, quote: { purchase, price, payment } };
}
