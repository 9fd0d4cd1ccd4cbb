/** SAMPLE PRICES, which are made up. Replace them with Kestoria's own before a release. */

import { sponsorshipPriceIds } from "./outlet";

interface SponsorshipPrice {
  /** Rupees for one student. */
  amount: number;
  label: string;
  /** Id by which the payment gateway finds this price. */
  stripe_key: string;
}

/** Prices for sponsoring the subscription of a student, by type of payment and number of months. */
export const StudentSubscriptionPlans: Readonly<
  Record<"oneTime" | "recurring", Readonly<Record<6 | 12, SponsorshipPrice>>>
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
