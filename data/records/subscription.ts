import type { PaymentProvider } from "../../platform/vendors/payments";
import type { TimeStamp } from "./story";

/** A current or former subscription of the user. */
export interface UserSubscription {
  id: number;
  /** True while the subscription gives access to paywalled content. A cancelled one stays active until its end. */
  active?: boolean;
  status?: "active" | "pending" | "expired" | "cancelled" | (string & {});
  end_timestamp?: TimeStamp;
  plan_occurrence?: "One Time" | "Recurring";
  /** "campaign" for a contribution to a campaign. */
  subscription_type?: string;
  plan_id?: number;
  plan_name?: string;
  plan_amount_cents?: number | string;
  /** Id of the group of plans to which the subscribed plan belongs. */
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

/** A plan that users can buy, as a subscription or to fund a campaign. */
export interface SubscriptionPlan {
  id: number;
  title: string;
  /** Hundredths of the currency unit. */
  price_cents: number;
  price_currency: string;
  payment_providers?: readonly PaymentProvider[];
}

/** A group of plans on the subscription platform, such as the monthly and the annual plan of one subscription. */
export interface SubscriptionGroup {
  id: number;
  /** The plan tables in `data/config/plans` refer to groups by this name. */
  name: string;
  /** "campaign" if its plans are contributions to a campaign. */
  subscription_type?: string;
  description?: string;
  subscription_plans?: readonly SubscriptionPlan[];
}
