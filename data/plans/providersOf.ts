import type { PaymentProvider } from "../../platform/vendors/payments";
import type { KnownPlan } from "./findPlan";

/** How a plan can be paid: by card and UPI, unless it says otherwise. PayPal takes no contributions. */
export const providersOf = ({ plan, kind }: KnownPlan): readonly PaymentProvider[] =>
  (plan.payment_providers ?? ["razorpay"]).filter((provider) => kind !== "campaign" || provider !== "paypal");
