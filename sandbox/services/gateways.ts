import { randomUUID } from "node:crypto";

import { formatPrice } from "../../data/utilities/formatPrice";
import { lookUp } from "../../data/utilities/lookUp";
import type { SandboxState } from "../sandboxState";
import { redirectToApp, externalPage, escapeHtml } from "../server/externalPage";
import { toText, type ServiceRequest, type Service } from "../server/service";

const gatewayNames = { stripe: "the card gateway", razorpay: "the UPI gateway", paypal: "PayPal" };

/** A requested payment, which the user may not have paid yet. */
interface Payment {
  id: string;
  provider: string;
  description: string;
  /** Amount in the smallest unit of the currency, such as paise. */
  cents: number;
  currency: string;
  userEmail: string;
}

/** A captured payment. */
export interface Charge extends Omit<Payment, "cents" | "currency"> {
  price: string;
  /** True once the user has received what they paid for. */
  isFulfilled: boolean;
}

/** All payments in the sandbox: those that were requested, and those that users have paid (`list`). */
export class Charges {
  readonly list: Charge[] = [];
  private payments = new Map<string, Payment>();

  requestPayment(payment: Omit<Payment, "id">): Payment {
    const id = `pay_${randomUUID().replaceAll("-", "").slice(0, 14)}`;
    this.payments.set(id, { ...payment, id });
    return { ...payment, id };
  }

  findPayment = (id: string) => this.payments.get(id);
  findCharge = (id: string) => this.list.find((charge) => charge.id === id);

  /** Captures a payment. Returns false if it has already been captured. */
  capture({ cents, currency, ...payment }: Payment) {
    if (this.findCharge(payment.id)) return false;
    this.list.push({ ...payment, price: formatPrice(cents, currency), isFulfilled: false });
    return true;
  }
}

/** Buttons on the payment page, by their value in the submitted form. */
const buttonLabels = {
  pay: "Pay",
  refuse: "Decline the payment",
  cancel: "Cancel",
  silent: "Pay, but don’t notify the app",
  wrong: "Pay, but tell the app it failed",
  late: "Pay, but with a delay",
};

/** Time until a payment is captured if the user has pressed "Pay, but with a delay". */
const LATE_PAYMENT_DELAY_MS = 6000;

const createRoutes = ({ charges }: SandboxState) => {
  /**
   * Ends a payment that the user has started on the website, for example to sponsor students: captures the payment if
   * the user has paid, and redirects them back to the website. The sandbox doesn't simulate what the website delivers,
   * so a paid order counts as fulfilled immediately.
   */
  function finishWebsitePayment(
    payment: Payment,
    { success_url = "", cancel_url = "" }: ServiceRequest["query"],
    isPaid: boolean,
  ) {
    if (isPaid && charges.capture(payment)) charges.findCharge(payment.id)!.isFulfilled = true;
    return new Response(null, { status: 302, headers: { location: isPaid ? success_url : cancel_url } });
  }

  function getRequestedPayment({ params, query }: ServiceRequest) {
    const name = lookUp(gatewayNames, params.provider);
    const payment = charges.findPayment(query.payment ?? "");
    if (name && payment && payment.provider === params.provider) return { name, payment };
    throw new Response("There is no such payment at this gateway\n", { status: 404 });
  }

  return {
    "GET /:provider": (request: ServiceRequest) => {
      const { name, payment } = getRequestedPayment(request);
      const buttons = Object.entries(buttonLabels).map(
        ([value, label]) => `<button name="answer" value="${value}">${label}</button>`,
      );
      return externalPage(
        "Payment",
        `<h1>${escapeHtml(payment.description)}</h1><strong>${formatPrice(payment.cents, payment.currency)}</strong>
<p>This test page stands in for ${name}. You won’t be charged.</p><form method="post">${buttons.join("")}</form>`,
      );
    },

    "POST /:provider": (request: ServiceRequest) => {
      const { payment } = getRequestedPayment(request);
      const pressedButton = new URLSearchParams(toText(request.body)).get("answer") ?? "";
      if (request.query.success_url)
        return finishWebsitePayment(payment, request.query, !["cancel", "refuse"].includes(pressedButton));
      if (pressedButton === "cancel") return redirectToApp(request.query, { status: "cancelled" });
      if (pressedButton === "refuse")
        return redirectToApp(request.query, { status: "failed", message: "Your bank declined the payment" });
      if (pressedButton === "late") {
        setTimeout(() => charges.capture(payment), LATE_PAYMENT_DELAY_MS).unref();
        return externalPage("Payment pending", "<p>Your payment is being processed. You can close this window.</p>");
      }
      const isNewCharge = charges.capture(payment);
      if (pressedButton === "silent") return externalPage("Paid", "<p>Paid. You can close this window.</p>");
      if (pressedButton === "wrong")
        return redirectToApp(request.query, { status: "failed", message: "Something went wrong" });
      return redirectToApp(request.query, {
        status: isNewCharge ? "paid" : "already_paid",
        reference: `ref_${payment.id}`,
      });
    },
  };
};

/** Payment pages of the card gateway, the UPI gateway and PayPal. */
export const gatewaysService: Service = {
  name: "gateways",
  createSettings: (origin) => ({
    PAYMENT_GATEWAYS_BASE_URL: origin,
    RAZOR_PAY_KEY_ID: "sample-card-and-upi-key",
    STRIPE_PUBLIC_KEY: "sample-card-key",
  }),
  createRoutes,
};
