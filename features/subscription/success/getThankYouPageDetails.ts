import { subscriptionMerchandise } from "../../../data/config/subscriptionMerchandise";
import { isLegalFund } from "../../../data/plans/findPlan";
import { getRunningSubscriptions } from "../../../data/plans/getRunningSubscriptions";
import type { UserSubscription } from "../../../data/records/subscription";
import { lookUp } from "../../../data/utilities/lookUp";
import type { TextKey } from "../../../i18n/TextKey";
import type { Purchase } from "../purchase/Purchase";

/** Category of what was bought. Decides the merchandise and the form on the thank-you page. */
export type PurchaseCategory = "solvane" | "brakken" | "student" | "gift" | "kestoValdra";

export interface ThankYouPageDetails {
  /** Category of the successful purchase, such as "gift" or "student". */
  successType: PurchaseCategory;
  message: TextKey;
  /** Explains the next step if the message doesn't. */
  nextStep?: TextKey;
  /** Analytics event to log when the page opens. */
  eventName: string;
  /** The user has contributed to the legal fund, with which Kestoria pays for court cases. */
  isForLegalFund: boolean;
  /** Merchandise that the subscription includes. */
  merchandise: (typeof subscriptionMerchandise)[string];
}

/**
 * Returns the kind of a gift or student subscription. Other subscriptions are divided into the two products "Solvane"
 * and "Brakken", because only Solvane includes merchandise. All campaigns are "kestoValdra", named after the programme
 * in which users fund reporting projects.
 */
function getPurchaseCategory({ kind, subscription }: Purchase): PurchaseCategory {
  if (kind === "campaign") return "kestoValdra";
  if (kind !== "subscription") return kind;
  return /solvane/i.test(subscription?.group_name ?? "") ? "solvane" : "brakken";
}

export function getThankYouPageDetails(
  purchase: Purchase,
  subscriptions: readonly UserSubscription[],
): ThankYouPageDetails {
  const { kind, subscription } = purchase;
  const purchaseCategory = getPurchaseCategory(purchase);
  const isForLegalFund = kind === "campaign" && isLegalFund(subscription?.group_description);
  const merchandiseKey = { solvane: "solvane", kestoValdra: subscription?.plan_name }[purchaseCategory as string];
  const otherSubscriptions = getRunningSubscriptions(
    subscriptions.filter(({ id, active }) => active && id !== subscription?.id),
  );
  const startsLater =
    subscription?.status === "pending" && otherSubscriptions.recurring.length + otherSubscriptions.oneTime.length > 0;

  const commonDetails = {
    successType: purchaseCategory,
    isForLegalFund,
    merchandise: lookUp(subscriptionMerchandise, merchandiseKey) ?? [],
  };
  if (kind === "gift")
    return {
      ...commonDetails,
      message: "messages:2",
      nextStep: "purchase:giftSent",
      eventName: "gift_subscription_success",
    };
  if (kind === "campaign") {
    const message = isForLegalFund ? "messages:4" : "messages:3";
    return { ...commonDetails, message, nextStep: "purchase:contributed", eventName: "campaign_subscription_success" };
  }
  const eventName = "standard_subscription_success";
  return startsLater
    ? { ...commonDetails, message: "messages:21", eventName }
    : { ...commonDetails, message: "messages:19", nextStep: "purchase:thanksBelow", eventName };
}
