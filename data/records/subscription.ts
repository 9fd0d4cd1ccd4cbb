import type { PaymentProvider } from "../../platform/vendors/payments";
import type { TimeStamp } from "./story";

/** One that the reader holds or has held. */
export interface UserSubscription {
  id: number;
  /** While it runs. */
  active?: boolean;
  status?: "active" | "pending" | "expired" | "cancelled" | (string & {});
  end_timestamp?: TimeStamp;
  plan_occurrence?: "One Time" | "Recurring";
  /** "campaign" marks a contribution to the membership programme. */
  subscription_type?: string;
  plan_id?: number;
  plan_name?: string;
  plan_amount_cents?: number | string;
  subscription_group_id?: number;
  group_name?: string;
  group_description?: string;
  subscriber_id?: string;
  /** Null unless somebody gave it. */
  gifter?: unknown;
  /** The app's own mark, until the platform's list holds it. */
  boughtAt?: number;
}

/** For the reader, for somebody else, for a student at half the price, or for a campaign. */
export type PlanKind = "subscription" | "gift" | "student" | "campaign";

/** What the platform sells: a plan of a group or of a campaign. */
export interface SubscriptionPlan {
  id: number;
  title: string;
  /** Hundredths of the currency unit. */
  price_cents: number;
  price_currency: string;
  payment_providers?: readonly PaymentProvider[];
}

export interface SubscriptionGroup {
  id: number;
  /** The plan catalogues name their group by it. */
  name: string;
  subscription_type?: string;
  description?: string;
  subscription_plans?: readonly SubscriptionPlan[];
}
