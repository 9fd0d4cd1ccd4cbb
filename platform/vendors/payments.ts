import { openExternalPage } from "../links/openExternalPage";
import { runtimeSettings } from "../network/runtimeSettings";

export type PaymentProvider = "stripe" | "razorpay" | "paypal";

/** What the subscription platform gives for a gateway, which charges each payment once. */
export interface Payment {
  id: string;
  /** Of the card gateway. It is neither kept nor logged. */
  client_secret?: string;
}

/** Whom a gateway need not ask again. */
export interface Payer {
  name?: string;
  email?: string;
  contact?: string;
}

export type PaymentResult =
  | { outcome: "paid"; reference: string }
  | { outcome: "cancelled" }
  | { outcome: "failed"; message: string }
  /** The page has closed without a word: the reader may have paid. */
  | { outcome: "unknown" };

const baseUrl = runtimeSettings.PAYMENT_GATEWAYS_BASE_URL ?? process.env.EXPO_PUBLIC_PAYMENT_GATEWAYS_BASE_URL;

/** Under which each gateway knows the outlet. PayPal knows it by the payment. */
const keys: Readonly<Record<PaymentProvider, string | undefined>> = {
  stripe: runtimeSettings.STRIPE_PUBLIC_KEY ?? process.env.EXPO_PUBLIC_STRIPE_PUBLIC_KEY,
  razorpay: runtimeSettings.RAZOR_PAY_KEY_ID ?? process.env.EXPO_PUBLIC_RAZOR_PAY_KEY_ID,
  paypal: "",
};

export const canPay = (provider: PaymentProvider) => Boolean(baseUrl) && keys[provider] !== undefined;

/** Opens a page of the gateway at once, as browsers ask for after a press. The gateways' own kits go in here. */
export async function payAtGateway(
  provider: PaymentProvider,
  { id, ...fields }: Payment,
  payer: Payer,
): Promise<PaymentResult> {
  const parameters = { payment: id, key: keys[provider], ...fields, ...payer };
  const query = new URLSearchParams(
    Object.entries(parameters).flatMap(([name, value]) => (value ? [[name, value]] : [])),
  );
  const result = await openExternalPage(`${baseUrl}/${provider}?${query}`);
  if (result.outcome === "closed") return { outcome: "unknown" };
  if (result.outcome === "failed") return result;

  const status = result.query.get("status");
  // A payment that a lost answer had left open: it was taken then, and isn't again.
  if (status === "paid" || status === "already_paid")
    return { outcome: "paid", reference: result.query.get("reference") ?? "" };
  if (status === "cancelled") return { outcome: "cancelled" };
  return status === "failed"
    ? { outcome: "failed", message: result.query.get("message") ?? "" }
    : { outcome: "unknown" };
}
