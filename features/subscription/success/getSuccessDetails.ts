import { subscriptionMerchandise } from "../../../data/config/subscriptionMerchandise";
import { isLegalFund } from "../../../data/plans/findPlan";
import { getRunningPlans } from "../../../data/plans/getRunningPlans";
import type { UserSubscription } from "../../../data/records/subscription";
import { lookUp } from "../../../data/utilities/lookUp";
import type { TextKey } from "../../../i18n/TextKey";
import type { Purchase } from "../purchase/Purchase";

export type SuccessType = "solvane" | "brakken" | "student" | "gift" | "kestoValdra";

export interface SuccessDetails {
  successType: SuccessType;
  message: TextKey;
  /** What it means for the reader, where the message doesn't say so. */
  next?: TextKey;
  event: string;
  isLegalFund: boolean;
  /** What the store sends along. */
  merchandise: (typeof subscriptionMerchandise)[string];
}

function getSuccessType({ kind, subscription }: Purchase): SuccessType {
  if (kind === "campaign") return "kestoValdra";
  if (kind !== "subscription") return kind;
  return /solvane/i.test(subscription?.group_name ?? "") ? "solvane" : "brakken";
}

/** What a reader hears of a purchase, by what the platform has given for it. */
export function getSuccessDetails(purchase: Purchase, subscriptions: readonly UserSubscription[]): SuccessDetails {
  const { kind, subscription } = purchase;
  const successType = getSuccessType(purchase);
  const isFund = kind === "campaign" && isLegalFund(subscription?.group_description);
  const earned = { solvane: "solvane", kestoValdra: subscription?.plan_name }[successType as string];
  const others = getRunningPlans(subscriptions.filter(({ id, active }) => active && id !== subscription?.id));
  const waits = subscription?.status === "pending" && others.recurring.length + others.oneTime.length > 0;

  const shown = { successType, isLegalFund: isFund, merchandise: lookUp(subscriptionMerchandise, earned) ?? [] };
  if (kind === "gift")
    return { ...shown, message: "messages:2", next: "purchase:giftSent", event: "gift_subscription_success" };
  if (kind === "campaign") {
    const message = isFund ? "messages:4" : "messages:3";
    return { ...shown, message, next: "purchase:contributed", event: "campaign_subscription_success" };
  }
  const event = "standard_subscription_success";
  return waits
    ? { ...shown, message: "messages:21", event }
    : { ...shown, message: "messages:19", next: "purchase:thanksBelow", event };
}
