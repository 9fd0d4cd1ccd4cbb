import { ACCESS_TYPE_KEY_ID } from "../../../data/config/settings";
import { findPlan } from "../../../data/plans/findPlan";
import type { RouteParams } from "../../../data/records/routes";
import type { SubscriptionGroup } from "../../../data/records/subscription";
import { useAnswer } from "../../../data/store/useAnswer";
import { handedOver } from "../purchase/handedOver";

const none: readonly SubscriptionGroup[] = [];

/** Where a reader has to go first. */
const before = {
  subscription: undefined,
  campaign: undefined,
  gift: "GiftSubscription",
  student: "StudentSubscription",
} as const;

/** The plan that a payment is for, as the platform knows it. A link may name any, and come without what it takes. */
export function usePlanToPay({ selectedPlan, selectedProject, type }: NonNullable<RouteParams["SubsPaymentDetail"]>) {
  const isCampaign = type === "campaign" || Boolean(selectedProject);
  const { answer, load } = useAnswer(isCampaign ? "GET_CAMPAIGN_LIST_API" : "GET_SUBSCRIPTION_GROUPS_API", {
    empty: none,
    ask: () => ({ request: { query: { key: ACCESS_TYPE_KEY_ID } } }),
  });
  const gift = handedOver.gift.useValue();
  const studentId = handedOver.studentId.useValue();

  const known = findPlan(Number(selectedPlan?.id), answer.data);
  const isReady = known && (known.kind === "gift" ? gift : known.kind === "student" ? studentId : true);
  const isAnswered = answer.data.length > 0;
  return {
    answer,
    load,
    known: isReady ? known : undefined,
    gift: known?.kind === "gift" && gift ? gift : undefined,
    studentId: known?.kind === "student" ? studentId : undefined,
    /** The screen that comes first, or in place of this one. */
    elsewhere: !isAnswered || isReady ? undefined : ((known && before[known.kind]) ?? ("Subscribe" as const)),
  };
}
