import type { PaymentProvider } from "../../platform/vendors/payments";
import type { PlanDetails } from "./findPlan";

/** Defaults to Razorpay (cards and UPI). PayPal isn't available for contributions to campaigns. */
export const getPaymentProviders = ({ plan, kind }: PlanDetails): readonly PaymentProvider[] =>
  (plan.payment_providers ?? ["razorpay"]).filter((provider) => kind !== "campaign" || provider !== "paypal");
