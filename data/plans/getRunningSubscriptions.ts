import type { UserSubscription } from "../records/subscription";

/**
 * Returns the user's current subscriptions, including pending ones, in two lists: recurring and one-time. Cancelled
 * subscriptions count as one-time, because they won't be renewed.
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
