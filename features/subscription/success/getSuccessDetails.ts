import { subscriptionMerchandise } from "../../../data/config/subscriptionMerchandise";
import { isLegalFund } from "../../../data/plans/findPlan";
import { getRunningSubscriptions } from "../../../data/plans/getRunningSubscriptions";
import type { UserSubscription } from "../../../data/records/subscription";
import { lookUp } from "../../../data/utilities/lookUp";
import type { TextKey } from "../../../i18n/TextKey";
import type { Purchase } from "../purchase/Purchase";

export type SuccessType = "solvane" | "brakken" | "student" | "gift" | "kestoValdra";

export interface SuccessDetails {
  successType: SuccessType;
  message: TextKey;
  /** Explains the next step if the message doesn't. */
  next?: TextKey;
  event: string;
  isLegalFund: boolean;
  /** Merchandise that is included. */
  merchandise: (typeof subscriptionMerchandise)[string];
}

function getSuccessType({ kind, subscription }: Purchase): SuccessType {
  if (kind === "campaign") return "kestoValdra";
  if (kind !== "subscription") return kind;
  return /solvane/i.test(subscription?.group_name ?? "") ? "solvane" : "brakken";
}

/** Returns the texts of the thank-you page for the subscription that was bought. */
export function getSuccessDetails(purchase: Purchase, subscriptions: readonly UserSubscription[]): SuccessDetails {
  const { kind, subscription } = purchase;
  const successType = getSuccessType(purchase);
  const isFund = kind === "campaign" && isLegalFund(subscription?.group_description);
  const earned = { solvane: "solvane", kestoValdra: subscription?.plan_name }[successType as string];
  const others = getRunningSubscriptions(subscriptions.filter(({ id, active }) => active && id !== subscription?.id));
  const waits = subscription?.status === "pending" && others.recurring.length + others.oneTime.length > 0;

  const commonDetails = {
    successType,
    isLegalFund: isFund,
    merchandise: lookUp(subscriptionMerchandise, earned) ?? [],
  };
  if (kind === "gift")
    return {
      ...commonDetails,
      message: "messages:2",
      next: "purchase:giftSent",
      event: "gift_subscription_success",
    };
  if (kind === "campaign") {
    const message = isFund ? "messages:4" : "messages:3";
    return { ...commonDetails, message, next: "purchase:contributed", event: "campaign_subscription_success" };
  }
  const event = "standard_subscription_success";
  return waits
    ? { ...commonDetails, message: "messages:21", event }
    : { ...commonDetails, message: "messages:19", next: "purchase:thanksBelow", event };
}
