import type { UserSubscription } from "../records/subscription";

/**
 * Returns the current subscriptions, which affect what the user can buy. Pending ones count as active. Cancelled ones
 * count as one-time payments, because they expire without being renewed.
 */
export function getRunningSubscriptions(subscriptions: readonly UserSubscription[]) {
  const runningSubscriptions = subscriptions.filter(({ active, status }) => active || status === "pending");
  const isRecurring = ({ plan_occurrence: occurrence, status }: UserSubscription) =>
    occurrence === "Recurring" && status !== "cancelled";
  return {
    recurring: runningSubscriptions.filter(isRecurring),
    oneTime: runningSubscriptions.filter((subscription) => !isRecurring(subscription)),
  };
}
