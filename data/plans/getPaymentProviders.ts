import type { PaymentProvider } from "../../platform/vendors/payments";
import type { PlanDetails } from "./findPlan";

/** How a plan can be paid: by card and UPI, unless it says otherwise. PayPal takes no contributions. */
export const getPaymentProviders = ({ plan, kind }: PlanDetails): readonly PaymentProvider[] =>
  (plan.payment_providers ?? ["razorpay"]).filter((provider) => kind !== "campaign" || provider !== "paypal");
