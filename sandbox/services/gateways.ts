import { randomUUID } from "node:crypto";

import { lookUp } from "../../data/utilities/lookUp";
import { priceText } from "../../data/utilities/money";
import { answerApp, askingPage, escape } from "../server/askingPage";
import { text, type Call, type Service } from "../server/service";
import type { World } from "../world";

const providers = { stripe: "the card gateway", razorpay: "the UPI gateway", paypal: "PayPal" };

/** An amount that somebody asks a reader for. */
interface Payment {
  id: string;
  provider: string;
  /** What is paid for. */
  what: string;
  cents: number;
  currency: string;
  /** Who is asked, by e-mail address. */
  reader: string;
}

/** Money that a gateway took. */
export interface Charge extends Omit<Payment, "cents" | "currency"> {
  price: string;
  /** The reader got what they paid for. */
  isServed: boolean;
}

/** What readers were asked for and charged, by whichever service asked for it. */
class Charges {
  readonly list: Charge[] = [];
  private payments = new Map<string, Payment>();

  ask(payment: Omit<Payment, "id">): Payment {
    const id = `pay_${randomUUID().replaceAll("-", "").slice(0, 14)}`;
    this.payments.set(id, { ...payment, id });
    return { ...payment, id };
  }

  payment = (id: string) => this.payments.get(id);
  of = (id: string) => this.list.find((charge) => charge.id === id);

  /** Each payment is taken once. */
  take({ cents, currency, ...payment }: Payment) {
    if (this.of(payment.id)) return false;
    this.list.push({ ...payment, price: priceText(cents, currency), isServed: false });
    return true;
  }
}

export const createCharges = () => new Charges();

const answers = {
  pay: "Pay",
  refuse: "Decline the payment",
  cancel: "Cancel",
  silent: "Pay, but don’t notify the app",
  wrong: "Pay, but tell the app it failed",
  late: "Pay, but with a delay",
};

/** Money that takes its time arrives after so many milliseconds. */
const LATE = 6000;

const open = ({ charges }: World) => {
  /** A checkout that a server began leads back to it. It serves by itself. */
  function checkedOut(payment: Payment, { success_url = "", cancel_url = "" }: Call["query"], isPaid: boolean) {
    if (isPaid && charges.take(payment)) charges.of(payment.id)!.isServed = true;
    return new Response(null, { status: 302, headers: { location: isPaid ? success_url : cancel_url } });
  }

  function asked({ params, query }: Call) {
    const name = lookUp(providers, params.provider);
    const payment = charges.payment(query.payment ?? "");
    if (name && payment && payment.provider === params.provider) return { name, payment };
    throw new Response("This gateway knows no such payment\n", { status: 404 });
  }

  return {
    "GET /:provider": (call: Call) => {
      const { name, payment } = asked(call);
      const buttons = Object.entries(answers).map(
        ([value, label]) => `<button name="answer" value="${value}">${label}</button>`,
      );
      return askingPage(
        "Payment",
        `<h1>${escape(payment.what)}</h1><strong>${priceText(payment.cents, payment.currency)}</strong>
<p>This test page stands in for ${name}. You won’t be charged.</p><form method="post">${buttons.join("")}</form>`,
      );
    },

    "POST /:provider": (call: Call) => {
      const { payment } = asked(call);
      const answer = new URLSearchParams(text(call.body)).get("answer") ?? "";
      if (call.query.success_url) return checkedOut(payment, call.query, answer !== "cancel");
      if (answer === "cancel") return answerApp(call.query, { status: "cancelled" });
      if (answer === "refuse")
        return answerApp(call.query, { status: "failed", message: "Your bank declined the payment" });
      if (answer === "late") {
        setTimeout(() => charges.take(payment), LATE).unref();
        return askingPage("Payment pending", "<p>Your payment is being processed. You can close this window.</p>");
      }
      const isFirst = charges.take(payment);
      if (answer === "silent") return askingPage("Paid", "<p>Paid. You can close this window.</p>");
      if (answer === "wrong") return answerApp(call.query, { status: "failed", message: "Something went wrong" });
      return answerApp(call.query, { status: isFirst ? "paid" : "already_paid", reference: `ref_${payment.id}` });
    },
  };
};

/** The pages on which readers pay: by card, by UPI, and by an account elsewhere. */
export const gateways: Service = {
  name: "gateways",
  settings: (origin) => ({
    PAYMENT_GATEWAYS_BASE_URL: origin,
    RAZOR_PAY_KEY_ID: "sample-card-and-upi-key",
    STRIPE_PUBLIC_KEY: "sample-card-key",
  }),
  open,
};
