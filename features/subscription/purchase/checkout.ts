import { knownSubscriptions } from "../../../data/plans/askPlans";
import { plansHeld } from "../../../data/plans/plansHeld";
import { reportProblem } from "../../../data/reportProblem";
import { joined } from "../../../data/session/joined";
import { fullName } from "../../../data/session/profiles";
import { sharedValue } from "../../../data/state/sharedValue";
import { errorToast } from "../../../data/state/toasts";
import { getDashboard } from "../../../data/store/tree";
import { t } from "../../../i18n/t";
import { waitInFront } from "../../../platform/device/inFront";
import { canPay, payAtGateway, type Payment, type PaymentAnswer } from "../../../platform/vendors/payments";
import { reportCancelled } from "./reportCancelled";
import { finishing } from "./finishing";
import { handedOver } from "./handedOver";
import { keptPurchases } from "./keptPurchases";
import { purchaseNews } from "./news";
import { askOffer, type Order, type Price } from "./platformOrders";
import { A_WHILE, canArrive, isAwaited, isSame, type Purchase, type Wanted } from "./Purchase";
import { inTurn, readerIdNow, settle } from "./settle";

/** Where the purchase stands that the reader is making. */
export type CheckoutState =
  | { at: "closed"; price?: undefined }
  /** The price is asked for, and before it whether an earlier payment has arrived. */
  | { at: "asking"; price?: undefined }
  /** There is no price. */
  | { at: "stuck"; message: string; price?: undefined }
  /** The reader has such a subscription, which renews by itself. */
  | { at: "held"; price?: undefined }
  /** Paid, and nothing given for it: somebody has to look into it before anything else is paid here. */
  | { at: "refused"; payment: string; message: string; price?: undefined }
  /** No gateway here. */
  | { at: "unavailable"; price?: undefined }
  | {
      at: "ready";
      price: Price;
      message?: string;
      /** The reader may have paid a moment ago, but nothing has arrived. */
      isAwaited?: boolean;
    }
  /** The gateway's page is open. */
  | { at: "paying"; price: Price }
  | { at: "ordering"; price: Price }
  /** The reader has paid, or may have, now or earlier. Only the platform can tell. */
  | { at: "unanswered"; price?: Price; payment: string; message: string };

export const checkout = sharedValue<CheckoutState>({ at: "closed" });

interface Current {
  wanted: Wanted;
  purchase: Purchase;
  payment: Payment;
  price: Price;
}

let current: Current | undefined;
/** What the screen in front is for: while another payment is under way it waits. */
let shown: Wanted | undefined;
/** Counts what the reader has turned to: an answer for what they left changes nothing. */
let turn = 0;
/** The last who looks for money that is on its way goes on with it. */
let watch = 0;

const isOver = ({ outcome }: Order) => outcome === "ordered" || outcome === "refused";
const isUnderWay = () => ["paying", "ordering"].includes(checkout.get().at);

/** A payment that nobody could have made needs no memory. */
function letGo(purchase: Purchase | undefined) {
  if (purchase && !purchase.openedAt) keptPurchases.forget(purchase.id).catch(reportProblem);
}

/** A link can lead here past the question that a plan's card asks. Undefined when nobody can tell. */
async function holdsSuch({ kind }: Wanted) {
  if (kind !== "subscription" && kind !== "student") return false;
  const held = await knownSubscriptions();
  return held && plansHeld(held).recurring.length > 0;
}

async function ask(wanted: Wanted, mine: number): Promise<CheckoutState | undefined> {
  const reader = readerIdNow();
  let same: Purchase | undefined;
  let hasAwaited = false;
  for (const earlier of await keptPurchases.of(reader)) {
    if (earlier.subscription) continue;
    const order = await settle(earlier);
    if (mine !== turn) return;
    if (isOver(order)) return { at: "closed" }; // its news take over
    if (order.outcome === "unanswered") return { at: "unanswered", payment: earlier.id, message: order.message };
    if (isSame(earlier, wanted) && canArrive(earlier)) same = earlier;
    hasAwaited ||= isAwaited(earlier);
  }

  const isHeld = await holdsSuch(wanted);
  if (mine !== turn) return;
  if (isHeld !== false) return isHeld ? { at: "held" } : { at: "stuck", message: "" };

  const offer = await askOffer(wanted, same?.id);
  if (mine !== turn) return;
  if (!offer.price) return { at: "stuck", message: offer.refusal };
  const { price, payment } = offer;
  const purchase = same?.id === payment.id ? same : { ...wanted, id: payment.id, reader, startedAt: Date.now() };
  await keptPurchases.keep(purchase);
  if (mine !== turn) return void letGo(purchase);
  current = { wanted, purchase, payment, price };
  return { at: "ready", price, isAwaited: hasAwaited };
}

/** The reader turns to a plan and a way to pay: asks for the price, once nothing earlier is open any more. */
export async function begin(wanted: Wanted) {
  shown = wanted;
  if (isUnderWay()) return;
  const mine = ++turn;
  letGo(current?.purchase);
  current = undefined;
  if (!canPay(wanted.provider)) return checkout.set({ at: "unavailable" });
  checkout.set({ at: "asking" });
  const asked = await inTurn(async () => (mine === turn ? ask(wanted, mine) : undefined)).catch((error) => {
    reportProblem(error);
    return { at: "stuck", message: "" } as const;
  });
  if (asked && mine === turn) checkout.set(asked);
}

/** After the payment that was under way has come to nothing. */
function goOn(state: CheckoutState) {
  checkout.set(state);
  if (shown && !(current && isSame(shown, current.wanted))) void begin(shown);
}

/** What the platform's answer means for the payment on the screen. */
function hear(order: Order, { purchase, price }: Current, failure?: string) {
  if (isOver(order)) {
    current = undefined;
    const { message = "" } = order;
    checkout.set(order.outcome === "refused" ? { at: "refused", payment: purchase.id, message } : { at: "closed" });
  } else if (order.outcome === "unanswered")
    checkout.set({ at: "unanswered", price, payment: purchase.id, message: order.message });
  else goOn({ at: "ready", price, message: failure, isAwaited: !failure });
}

async function order(paying: Current, failure?: string) {
  const { purchase, price } = paying;
  checkout.set({ at: "ordering", price });
  const answer = await inTurn(() => settle(purchase));
  if (answer.outcome === "unanswered" && !readerIdNow()) errorToast(t("purchase:loginAgain")); // the session had run out
  if (current?.purchase.id !== purchase.id) return;
  if (answer.outcome === "unpaid") reportCancelled(purchase, failure);
  hear(answer, paying, failure);
  if (!isOver(answer)) void lookAgain().catch(reportProblem);
}

async function hearGateway(paying: Current, answer: PaymentAnswer) {
  const { purchase, price } = paying;
  const paid = answer.outcome === "paid" && { reference: answer.reference };
  if (paid) await keptPurchases.update(purchase.id, paid).catch(reportProblem);
  if (current?.purchase.id !== purchase.id) return takeUp(); // its reader has logged out, and perhaps in again
  if (paid) {
    current = { ...paying, purchase: { ...purchase, ...paid } };
    return order(current);
  }
  if (answer.outcome === "cancelled") {
    reportCancelled(purchase);
    keptPurchases.update(purchase.id, { isCancelled: true }).catch(reportProblem);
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
export function payPurchase() {
  if (checkout.get().at !== "ready" || !current) return;
  const purchase = { ...current.purchase, openedAt: Date.now(), isCancelled: false };
  const paying = { ...current, purchase };
  current = paying;
  keptPurchases.keep(purchase).catch(reportProblem);
  checkout.set({ at: "paying", price: paying.price });
  const isAsked = purchase.provider === "razorpay"; // the others know their customers, or ask themselves
  payAtGateway(purchase.provider, paying.payment, isAsked ? payer() : {})
    .catch((): PaymentAnswer => ({ outcome: "unknown" }))
    .then((answer) => hearGateway(paying, answer))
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
  if (isUnderWay()) return;
  turn++;
  letGo(current?.purchase);
  current = undefined;
  checkout.set({ at: "closed" });
}

/** Somebody else reads now. Whatever was open waits on the device for its reader. */
export function forgetReader() {
  turn++;
  watch++;
  current = shown = undefined;
  checkout.set({ at: "closed" });
  purchaseNews.finished.set([]);
  purchaseNews.refused.set([]);
  handedOver.clear();
}

let reader = purchaseNews.reader.get();
purchaseNews.reader.subscribe(() => {
  const hasLeft = reader !== "";
  reader = purchaseNews.reader.get();
  if (hasLeft) forgetReader(); // whoever comes as a guest goes on after the login
});

/** Goes on with all that is unfinished. Tells whether it is worth looking again soon. */
async function lookNow() {
  let isDoubtful = false;
  let hasAwaited = false;
  for (const purchase of await keptPurchases.of(readerIdNow())) {
    if (readerIdNow() !== purchase.reader) return false;
    if (finishing.has(purchase.id)) continue;
    if (purchase.subscription) {
      finishing.begin(purchase);
      continue;
    }
    const isShown = () => purchase.id === current?.purchase.id;
    if (isShown() && isUnderWay()) continue;
    const answer = await settle(purchase);
    if (current && isShown() && (isOver(answer) || checkout.get().at === "unanswered")) hear(answer, current);
    isDoubtful ||= answer.outcome === "unanswered";
    hasAwaited ||= !isOver(answer) && isAwaited(purchase);
  }
  if (shown && !current && !isDoubtful && checkout.get().at === "unanswered") void begin(shown);
  return isDoubtful || hasAwaited;
}
const look = joined(() => inTurn(lookNow));

/** The reader would rather see their money arrive than wonder. Each pause is twice as long as the one before. */
async function lookAgain() {
  const mine = ++watch;
  for (let pause = 5000; pause < A_WHILE; pause *= 2) {
    await waitInFront(pause);
    if (mine !== watch || !(await look())) return;
  }
}

/** Goes on with what was left unfinished: after a start or a login, and when the connection or the reader is back. */
export async function takeUp() {
  if (await look()) void lookAgain().catch(reportProblem);
}

/** The reader has read that a payment was refused. The screen that it stood over can go on. */
export function closeRefused(id: string) {
  purchaseNews.refused.set((all) => all.filter(({ purchase }) => purchase.id !== id));
  keptPurchases.forget(id).catch(reportProblem);
  if (shown && ["closed", "unanswered"].includes(checkout.get().at)) void begin(shown);
}
