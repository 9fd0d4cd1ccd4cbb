import { openExternalPage } from "../links/openExternalPage";
import { runtimeSettings } from "../network/runtimeSettings";

/** The payment gateways between which the user can choose. */
export type PaymentProvider = "stripe" | "razorpay" | "paypal";

/** A payment that the subscription platform has created. The gateway charges it only once. */
export interface Payment {
  id: string;
  /** Only for the card gateway. Must be neither stored nor logged. */
  client_secret?: string;
}

/** User details with which the gateway's payment page is prefilled. */
export interface Payer {
  name?: string;
  email?: string;
  /** The user's phone number. */
  contact?: string;
}

export type PaymentResult =
  /** `reference` identifies the payment at the gateway. */
  | { outcome: "paid"; reference: string }
  | { outcome: "cancelled" }
  | { outcome: "failed"; message: string }
  /** The page was closed without a result. It is unknown whether the user has paid. */
  | { outcome: "unknown" };

const baseUrl = runtimeSettings.PAYMENT_GATEWAYS_BASE_URL ?? process.env.EXPO_PUBLIC_PAYMENT_GATEWAYS_BASE_URL;

/** Our public key at each gateway. PayPal doesn't need one. */
const publicKeys: Readonly<Record<PaymentProvider, string | undefined>> = {
  stripe: runtimeSettings.STRIPE_PUBLIC_KEY ?? process.env.EXPO_PUBLIC_STRIPE_PUBLIC_KEY,
  razorpay: runtimeSettings.RAZOR_PAY_KEY_ID ?? process.env.EXPO_PUBLIC_RAZOR_PAY_KEY_ID,
  paypal: "",
};

export const canPay = (provider: PaymentProvider) => Boolean(baseUrl) && publicKeys[provider] !== undefined;

/**
 * Opens the gateway's payment page. Call this directly in a press handler, before any `await`: browsers block popups
 * that open later. To use a gateway's SDK instead of its page, call the SDK in this function.
 */
export async function payAtGateway(
  provider: PaymentProvider,
  { id, ...otherFields }: Payment,
  payer: Payer,
): Promise<PaymentResult> {
  const parameters = { payment: id, key: publicKeys[provider], ...otherFields, ...payer };
  const query = new URLSearchParams(
    Object.entries(parameters).flatMap(([name, value]) => (value ? [[name, value]] : [])),
  );
  const result = await openExternalPage(`${baseUrl}/${provider}?${query}`);
  if (result.outcome === "closed") return { outcome: "unknown" };
  if (result.outcome === "failed") return result;

  const status = result.query.get("status");
  // "already_paid": the user paid earlier, but the app never got the response. The gateway hasn't charged them again.
  if (status === "paid" || status === "already_paid")
    return { outcome: "paid", reference: result.query.get("reference") ?? "" };
  if (status === "cancelled") return { outcome: "cancelled" };
  return status === "failed"
    ? { outcome: "failed", message: result.query.get("message") ?? "" }
    : { outcome: "unknown" };
}
