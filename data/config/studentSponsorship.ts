/** SAMPLE PRICES, which are made up. Replace them with Kestoria's own before a release. */

import { sponsorshipPriceIds } from "./outlet";

interface Sponsorship {
  /** Rupees for one student. */
  amount: number;
  label: string;
  /** Id of this price at the payment gateway. Not an API key. */
  stripe_key: string;
}

/** Prices of student sponsorships, by type of payment and number of months. */
export const StudentSubscriptionPlans: Readonly<
  Record<"oneTime" | "recurring", Readonly<Record<6 | 12, Sponsorship>>>
> = {
  oneTime: {
    6: { amount: 1500, label: "6 months", stripe_key: sponsorshipPriceIds.oneTime[6] },
    12: { amount: 3000, label: "1 year", stripe_key: sponsorshipPriceIds.oneTime[12] },
  },
  recurring: {
    6: { amount: 1500, label: "6 months", stripe_key: sponsorshipPriceIds.recurring[6] },
    12: { amount: 3000, label: "1 year", stripe_key: sponsorshipPriceIds.recurring[12] },
  },
};
