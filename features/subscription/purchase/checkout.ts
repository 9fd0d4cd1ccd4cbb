import { subscriptionsNow } from "../../../data/plans/askPlans";
import { reportProblem } from "../../../data/reportProblem";
import { joined } from "../../../data/session/joined";
import { fullName } from "../../../data/session/profiles";
import { sharedValue } from "../../../data/state/sharedValue";
import { errorToast } from "../../../data/state/toasts";
import { getDashboard } from "../../../data/store/tree";
import { t } from "../../../i18n/t";
import { canPay, payAtGateway, type PaymentAnswer } from "../../../platform/vendors/payments";
import { askPrice, isDoubled, type Quote } from "./askPrice";
import type { CheckoutState } from "./CheckoutState";
import { keptPurchases } from "./keptPurchases";
import { lookUntilSettled, stopLooking } from "./lookUntilSettled";
import { onReaderGone, purchaseNews } from "./news";
import { isOver, type Order } from "./platformOrders";
import { isSame, type Purchase, type Wanted } from "./Purchase";
import { reportCancelled } from "./reportCancelled";
import { inTurn, readerIdNow, settle } from "./settle";
import { settleUnfinished } from "./settleUnfinished";

/*
 * closed → asking → ready → paying → ordering → closed, where the thanks take over.
 * Asking ends at "held", "stuck" or "unavailable" when there is nothing to pay.
 * Ordering leads back to "ready" when nothing was paid, and to "refused" when nothing is given for it.
 * While the platform can't say which, the payment is "unanswered", and no gateway opens.
 * Paying and ordering go on without their screen; one for something else waits for them.
 */
export const checkout = sharedValue<CheckoutState>({ at: "closed" });

/** What the screen in front is for, as an object of its own each time: answers for an earlier one change nothing. */
let shown: Wanted | undefined;
/** What the price on the screen is for. */
let current: Quote | undefined;

const isUnderWay = () => ["paying", "ordering"].includes(checkout.get().at);
const isCurrent = ({ id }: Purchase) => id === current?.purchase.id;

/** A payment that nobody could have made needs no memory. */
function forgetUnopened(purchase: Purchase | undefined) {
  if (purchase && !purchase.openedAt) keptPurchases.forget(purchase.id).catch(reportProblem);
}

/** What the screen held counts no more. */
function turnTo(state: CheckoutState) {
  forgetUnopened(current?.purchase);
  current = undefined;
  checkout.set(state);
}

/** The reader turns to a plan and a way to pay: asks for the price, once nothing earlier is open any more. */
export async function begin(wanted: Wanted) {
  const mine = { ...wanted };
  const isWanted = () => mine === shown;
  shown = mine;
  if (isUnderWay()) return;
  if (!canPay(wanted.provider)) return turnTo({ at: "unavailable" });
  turnTo({ at: "asking" });
  const asked = await inTurn(async () => (isWanted() ? askPrice(mine, isWanted) : undefined)).catch((error) => {
    reportProblem(error);
    return { state: { at: "stuck", message: "" }, quote: undefined } as const;
  });
  if (!asked) return;
  if (!isWanted()) return forgetUnopened(asked.quote?.purchase);
  current = asked.quote;
  checkout.set(asked.state);
}

/** The price is there again, after its payment has come to nothing. The reader may have left, or want another one. */
function backToReady({ purchase, price }: Quote, said: { message?: string; isAwaited?: boolean } = {}) {
  if (!shown) return turnTo({ at: "closed" });
  checkout.set({ at: "ready", price, ...said });
  if (!isSame(shown, purchase)) void begin(shown);
}

/** Goes where the platform's answer leads. */
function followOrder(order: Order, quote: Quote, failure?: string) {
  const { purchase, price } = quote;
  const { message = "" } = order;
  if (order.outcome === "unpaid") return backToReady(quote, { message: failure, isAwaited: !failure });
  if (order.outcome === "unanswered") return checkout.set({ at: "unanswered", price, payment: purchase.id, message });
  current = undefined;
  checkout.set(order.outcome === "refused" ? { at: "refused", payment: purchase.id, message } : { at: "closed" });
}

/** Has the platform say what the payment has come to. */
async function order(quote: Quote, failure?: string) {
  const { purchase, price } = quote;
  checkout.set({ at: "ordering", price });
  const answer = await inTurn(() => settle(purchase));
  if (answer.outcome === "unanswered" && !readerIdNow()) errorToast(t("purchase:loginAgain")); // the session had run out
  if (!isCurrent(purchase)) return;
  if (answer.outcome === "unpaid") reportCancelled(purchase, failure);
  followOrder(answer, quote, failure);
  if (!isOver(answer)) void lookUntilSettled(look).catch(reportProblem);
}

/** The gateway's page has closed. Only when it says that the reader has cancelled, the platform isn't asked. */
async function followGateway(quote: Quote, answer: PaymentAnswer) {
  const { purchase } = quote;
  const paid = answer.outcome === "paid" && { reference: answer.reference };
  if (paid) await keptPurchases.update(purchase.id, paid).catch(reportProblem);
  if (!isCurrent(purchase)) return takeUp(); // its reader has logged out, and perhaps in again
  if (paid) {
    current = { ...quote, purchase: { ...purchase, ...paid } };
    return order(current);
  }
  if (answer.outcome === "cancelled") {
    reportCancelled(purchase);
    keptPurchases.update(purchase.id, { isCancelled: true }).catch(reportProblem);
    return backToReady(quote);
  }
  // Some report a failure after charging, and a page that was just closed says nothing.
  return order(quote, answer.outcome === "failed" ? answer.message : undefined);
}

function payer() {
  const { profile } = getDashboard();
  const { email, mobile } = profile;
  return { name: fullName(profile), email, contact: mobile || profile["phone-number"] || undefined };
}

/** Opens the gateway at once. A second press finds it open. */
export function payPurchase() {
  if (checkout.get().at !== "ready" || !current) return;
  if (isDoubled(current.purchase, subscriptionsNow() ?? [])) return turnTo({ at: "held" }); // bought elsewhere since
  const purchase = { ...current.purchase, openedAt: Date.now(), isCancelled: false };
  const quote = { ...current, purchase };
  current = quote;
  keptPurchases.keep(purchase).catch(reportProblem);
  checkout.set({ at: "paying", price: quote.price });
  const isAsked = purchase.provider === "razorpay"; // the others know their customers, or ask themselves
  payAtGateway(purchase.provider, quote.payment, isAsked ? payer() : {})
    .catch((): PaymentAnswer => ({ outcome: "unknown" }))
    .then((answer) => followGateway(quote, answer))
    .catch(reportProblem);
}

/** Asks the platform again, and never opens a gateway. */
export function askAgain() {
  if (checkout.get().at !== "unanswered") return;
  if (current) void order(current);
  else if (shown) void begin(shown);
}

/** The payment's screen has closed. What is under way goes on. */
export function leave() {
  shown = undefined;
  if (!isUnderWay()) turnTo({ at: "closed" });
}

/** Somebody else reads now. Whatever was open waits on the device for its reader. */
export function forgetReader() {
  stopLooking();
  current = shown = undefined;
  checkout.set({ at: "closed" });
  purchaseNews.finished.set([]);
  purchaseNews.refused.set([]);
}

onReaderGone(forgetReader);

/** Goes on with all that is unfinished, on the screen too. Tells whether it is worth looking again soon. */
const look = joined(() =>
  inTurn(async () => {
    const open = await settleUnfinished({
      isBusyWith: (purchase) => isCurrent(purchase) && isUnderWay(),
      hear(purchase, answer) {
        const isNews = isOver(answer) || checkout.get().at === "unanswered";
        if (current && isCurrent(purchase) && isNews) followOrder(answer, current);
      },
    });
    if (!open) return false;
    if (shown && !current && !open.isDoubtful && checkout.get().at === "unanswered") void begin(shown);
    return open.isDoubtful || open.hasAwaited;
  }),
);

/** Goes on with what was left unfinished: after a start or a login, and when the connection or the reader is back. */
export async function takeUp() {
  if (await look()) void lookUntilSettled(look).catch(reportProblem);
}

/** The reader has read that a payment was refused. The screen that it stood over can go on. */
export function closeRefused(id: string) {
  purchaseNews.refused.set((all) => all.filter(({ purchase }) => purchase.id !== id));
  keptPurchases.forget(id).catch(reportProblem);
  if (shown && ["closed", "unanswered"].includes(checkout.get().at)) void begin(shown);
}
