import { subscriptionMerchandise } from "../../../data/config/subscriptionMerchandise";
import { isLegalFund } from "../../../data/plans/findPlan";
import { plansHeld } from "../../../data/plans/plansHeld";
import type { UserSubscription } from "../../../data/records/subscription";
import { lookUp } from "../../../data/utilities/lookUp";
import type { TextKey } from "../../../i18n/TextKey";
import type { Purchase } from "../purchase/Purchase";

export type SuccessType = "solvane" | "brakken" | "student" | "gift" | "kestoValdra";

export interface SuccessFacts {
  successType: SuccessType;
  message: TextKey;
  event: string;
  isLegalFund: boolean;
  /** What the store sends along. */
  merchandise: (typeof subscriptionMerchandise)[string];
}

function successTypeOf({ kind, subscription }: Purchase): SuccessType {
  if (kind === "campaign") return "kestoValdra";
  if (kind !== "subscription") return kind;
  return /solvane/i.test(subscription?.group_name ?? "") ? "solvane" : "brakken";
}

/** What a reader hears of a purchase, by what the platform has given for it. */
export function successFacts(purchase: Purchase, held: readonly UserSubscription[]): SuccessFacts {
  const { kind, subscription } = purchase;
  const successType = successTypeOf(purchase);
  const isFund = kind === "campaign" && isLegalFund(subscription?.group_description);
  const earned = { solvane: "solvane", kestoValdra: subscription?.plan_name }[successType as string];
  const others = plansHeld(held.filter(({ id, active }) => active && id !== subscription?.id));
  const waits = subscription?.status === "pending" && others.recurring.length + others.oneTime.length > 0;

  const shown = { successType, isLegalFund: isFund, merchandise: lookUp(subscriptionMerchandise, earned) ?? [] };
  if (kind === "gift") return { ...shown, message: "messages:2", event: "gift_subscription_success" };
  if (kind === "campaign")
    return { ...shown, message: isFund ? "messages:4" : "messages:3", event: "campaign_subscription_success" };
  return { ...shown, message: waits ? "messages:21" : "messages:19", event: "standard_subscription_success" };
}
