import type { PaymentProvider } from "../../platform/vendors/payments";
import type { TimeStamp } from "./story";

/** A current or former subscription of the user. */
export interface UserSubscription {
  id: number;
  /** The subscription currently gives access to paywalled content. */
  active?: boolean;
  status?: "active" | "pending" | "expired" | "cancelled" | (string & {});
  end_timestamp?: TimeStamp;
  plan_occurrence?: "One Time" | "Recurring";
  /** "campaign" for a contribution to a campaign. */
  subscription_type?: string;
  plan_id?: number;
  plan_name?: string;
  plan_amount_cents?: number | string;
  subscription_group_id?: number;
  group_name?: string;
  group_description?: string;
  subscriber_id?: string;
  /** Set if the subscription is a gift. */
  gifter?: unknown;
  /**
   * Time of the purchase in milliseconds. Only set by the app, for new purchases that the subscription platform doesn't
   * list yet.
   */
  boughtAt?: number;
}

export type PlanKind = "subscription" | "gift" | "student" | "campaign";

/** A plan of a subscription group or campaign. */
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
  /** The plan tables in `data/config/plans` refer to groups by this name. */
  name: string;
  /** "campaign" if its plans are contributions to a campaign. */
  subscription_type?: string;
  description?: string;
  subscription_plans?: readonly SubscriptionPlan[];
}
