import type { UserSubscription } from "../records/subscription";

/** Subscription groups that include private podcast feeds. */
const groupIdsWithFeed: readonly unknown[] = [113, 805];

/** Returns the active subscription that includes private podcast feeds. */
export const findFeedSubscription = (subscriptions: readonly UserSubscription[]) =>
  subscriptions.find(({ active, subscription_group_id: groupId }) => active && groupIdsWithFeed.includes(groupId));
