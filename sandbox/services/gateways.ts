import type { Service } from "../server/service";

/** What readers were charged, by whichever service asked for it. */
export const createCharges = () => ({});

/** The pages on which readers pay: by card, by UPI, and by an account elsewhere. */
export const gateways: Service = {
  name: "gateways",
  settings: (origin) => ({
    PAYMENT_GATEWAYS_BASE_URL: origin,
    RAZOR_PAY_KEY_ID: "sample-card-and-upi-key",
    STRIPE_PUBLIC_KEY: "sample-card-key",
  }),
  open: () => ({}),
};
