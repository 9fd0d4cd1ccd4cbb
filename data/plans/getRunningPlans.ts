import type { UserSubscription } from "../records/subscription";

/**
 * What a reader holds, as far as it bears on buying another one. One that hasn't begun yet counts like an active one;
 * one that was cancelled runs out by itself.
 */
export function getRunningPlans(subscriptions: readonly UserSubscription[]) {
  const running = subscriptions.filter(({ active, status }) => active || status === "pending");
  const isRecurring = ({ plan_occurrence: occurrence, status }: UserSubscription) =>
    occurrence === "Recurring" && status !== "cancelled";
  return {
    recurring: running.filter(isRecurring),
    oneTime: running.filter((subscription) => !isRecurring(subscription)),
  };
}
