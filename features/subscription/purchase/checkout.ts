import { logAnalyticsEvent } from "../../../data/analytics/analyticsEvents";
import { reportProblem } from "../../../data/reportProblem";
import { fullName } from "../../../data/session/profiles";
import { countBought } from "../../../data/session/subscriptions";
import { sharedValue } from "../../../data/state/sharedValue";
import { getDashboard } from "../../../data/store/tree";
import { canPay, pay as payAtGateway, type Payment, type PaymentAnswer } from "../../../platform/vendors/payments";
import { cancelEvent } from "./cancelEvent";
import { finishing } from "./finishing";
import { handedOver } from "./handedOver";
import { keptPurchases } from "./keptPurchases";
import { purchaseNews } from "./news";
import { askOffer, askOrder, type Order, type Price } from "./platformOrders";
import { isSame, type Purchase, type Wanted } from "./Purchase";

/** Payments can arrive late. After so long none does. */
const DAY = 86_400_000;

/** Where the purchase stands that the reader is making. */
export type Checkout =
  | { at: "closed"; price?: undefined }
  /** The price is asked for, and before it whether an earlier payment has arrived. */
  | { at: "asking"; price?: undefined }
  /** Nothing can be paid until somebody has answered. */
  | { at: "stuck"; message: string; price?: undefined }
  /** No gateway here. */
  | { at: "unavailable"; price?: undefined }
  | { at: "ready"; price: Price; message?: string }
  /** The gateway's page is open. */
  | { at: "paying"; price: Price }
  | { at: "ordering"; price: Price }
  /** The reader has paid, or may have. Only the platform can tell. */
  | { at: "unanswered"; price: Price; message: string };

export const checkout = sharedValue<Checkout>({ at: "closed" });

interface Current {
  wanted: Wanted;
  purchase: Purchase;
  payment: Payment;
  price: Price;
  /** Its gateway was open: money may have moved. */
  isOpened: boolean;
}

let current: Current | undefined;
/** What the screen in front is for: while another payment is under way it waits. */
let shown: Wanted | undefined;
/** Counts what the reader has turned to: an answer for what they left changes nothing. */
let turn = 0;

const readerNow = () => String(getDashboard().profile.id ?? "");
const isUnderWay = () => ["paying", "ordering"].includes(checkout.get().at);

let line: Promise<unknown> = Promise.resolve();

/** The platform is asked for one thing after the other, so that no payment is ordered twice at once. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const done = line.then(work);
  line = done.catch(() => undefined);
  return done;
}

const tellRefused = (purchase: Purchase, message: string) =>
  purchaseNews.refused.set((all) => [
    ...all.filter((other) => other.purchase.id !== purchase.id),
    { purchase, message },
  ]);

/** Asks the platform what has become of a payment, and acts on it. */
async function settle(purchase: Purchase): Promise<Order> {
  const order = await askOrder(purchase);
  const isHere = readerNow() === purchase.reader;
  if (order.outcome === "ordered") {
    const ordered = { ...purchase, subscription: order.subscription };
    await keptPurchases.keep(ordered).catch(reportProblem);
    if (isHere && purchase.kind !== "gift") countBought(order.subscription);
    if (isHere) finishing.begin(ordered);
  }
  const isOver = order.outcome === "unpaid" && Date.now() - purchase.startedAt > DAY;
  if (isOver && !purchase.reference) await keptPurchases.forget(purchase.id).catch(reportProblem);
  const isRefused = order.outcome === "refused" || (isOver && purchase.reference);
  if (isRefused && isHere) tellRefused(purchase, order.message);
  return order;
}

async function ask(wanted: Wanted, mine: number): Promise<Checkout | undefined> {
  const reader = readerNow();
  let same: Purchase | undefined;
  for (const earlier of await keptPurchases.of(reader)) {
    if (earlier.subscription) continue;
    const order = await settle(earlier);
    if (mine !== turn) return;
    if (order.outcome === "ordered" || order.outcome === "refused") return { at: "closed" }; // its news take over
    if (order.outcome === "unanswered" || earlier.reference) return { at: "stuck", message: order.message };
    if (isSame(earlier, wanted) && Date.now() - earlier.startedAt < DAY) same = earlier;
  }

  const offer = await askOffer(wanted, same?.id);
  if (mine !== turn) return;
  if (!offer.price) return { at: "stuck", message: offer.refusal };
  const { price, payment } = offer;
  const isKnown = same?.id === payment.id;
  const purchase = isKnown && same ? same : { ...wanted, id: payment.id, reader, startedAt: Date.now() };
  await keptPurchases.keep(purchase);
  if (mine !== turn) return void (isKnown || (await keptPurchases.forget(purchase.id)));
  current = { wanted, purchase, payment, price, isOpened: isKnown };
  return { at: "ready", price };
}

/** A payment that nobody could have made needs no memory. */
function letGo() {
  if (current && !current.isOpened) keptPurchases.forget(current.purchase.id).catch(reportProblem);
  current = undefined;
}

/** The reader turns to a plan and a way to pay: asks for the price, once nothing earlier is open any more. */
export async function begin(wanted: Wanted) {
  shown = wanted;
  if (isUnderWay()) return;
  const mine = ++turn;
  letGo();
  if (!canPay(wanted.provider)) return checkout.set({ at: "unavailable" });
  checkout.set({ at: "asking" });
  const asked = await inTurn(async () => (mine === turn ? ask(wanted, mine) : undefined)).catch((error) => {
    reportProblem(error);
    return { at: "stuck", message: "" } as const;
  });
  if (asked && mine === turn) checkout.set(asked);
}

/** After the payment that was under way has come to nothing. */
function goOn(state: Checkout) {
  checkout.set(state);
  if (shown && !(current && isSame(shown, current.wanted))) void begin(shown);
}

const reportCancelled = (purchase: Purchase, message?: string) =>
  logAnalyticsEvent(
    { type: "cancelPayment", name: cancelEvent(purchase), payload: message === undefined ? {} : { message } },
    null,
  );

async function order({ purchase, price }: Current, failure?: string) {
  checkout.set({ at: "ordering", price });
  const answer = await inTurn(() => settle(purchase));
  if (current?.purchase.id !== purchase.id) return;
  if (answer.outcome === "ordered" || answer.outcome === "refused") {
    current = undefined;
    return checkout.set({ at: "closed" });
  }
  if (answer.outcome === "unanswered" || purchase.reference)
    return checkout.set({ at: "unanswered", price, message: answer.message });
  reportCancelled(purchase, failure);
  goOn({ at: "ready", price, message: failure });
}

async function hear(paying: Current, answer: PaymentAnswer) {
  const { purchase, price } = paying;
  const paid = answer.outcome === "paid" && { ...purchase, reference: answer.reference };
  if (paid) await keptPurchases.keep(paid).catch(reportProblem);
  if (current?.purchase.id !== purchase.id) return takeUp(); // its reader has logged out, and perhaps in again
  if (paid) {
    current = { ...paying, purchase: paid };
    return order(current);
  }
  if (answer.outcome === "cancelled") {
    reportCancelled(purchase);
    return goOn({ at: "ready", price });
  }
  // Some report a failure after charging, and a page that was just closed says nothing.
  return order(paying, answer.outcome === "failed" ? answer.message : undefined);
}

function payer() {
  const { profile } = getDashboard();
  const { email, mobile } = profile;
  return { name: fullName(profile), email, contact: mobile || profile["phone-number"] || undefined };
}

/** Opens the gateway at once. A second press finds it open. */
export function pay() {
  const { at } = checkout.get();
  if (at !== "ready" || !current) return;
  current.isOpened = true;
  const paying = current;
  const { purchase, payment, price } = paying;
  checkout.set({ at: "paying", price });
  const isAsked = purchase.provider === "razorpay"; // the others know their customers, or ask themselves
  payAtGateway(purchase.provider, payment, isAsked ? payer() : {})
    .catch((): PaymentAnswer => ({ outcome: "unknown" }))
    .then((answer) => hear(paying, answer))
    .catch(reportProblem);
}

/** Asks the platform again, and never opens a gateway. */
export const askAgain = () => void (checkout.get().at === "unanswered" && current && order(current));

/** The payment's screen has closed. What is under way goes on. */
export function leave() {
  shown = undefined;
  if (isUnderWay()) return;
  turn++;
  letGo();
  checkout.set({ at: "closed" });
}

/** Somebody else reads now. Whatever was open waits on the device for its reader. */
export function forgetReader() {
  turn++;
  current = shown = undefined;
  checkout.set({ at: "closed" });
  purchaseNews.finished.set([]);
  purchaseNews.refused.set([]);
  handedOver.gift.set(null);
  handedOver.studentId.set("");
}

let reader = purchaseNews.reader.get();
purchaseNews.reader.subscribe(() => {
  const hasLeft = reader !== "";
  reader = purchaseNews.reader.get();
  if (hasLeft) forgetReader(); // whoever comes as a guest goes on after the login
});

/** Goes on with what was left unfinished: after a start or a login, and when the connection or the reader is back. */
export async function takeUp() {
  if (checkout.get().at === "unanswered") return askAgain();
  await inTurn(async () => {
    for (const purchase of await keptPurchases.of(readerNow())) {
      if (readerNow() !== purchase.reader) return;
      if (purchase.id === current?.purchase.id || finishing.has(purchase.id)) continue;
      if (purchase.subscription) finishing.begin(purchase);
      else await settle(purchase);
    }
  });
}

/** The reader has read that a payment was refused. The screen that it stood over can go on. */
export function closeRefused(id: string) {
  purchaseNews.refused.set((all) => all.filter(({ purchase }) => purchase.id !== id));
  keptPurchases.forget(id).catch(reportProblem);
  if (shown && checkout.get().at === "closed") void begin(shown);
}
