import type { UserSubscription } from "../records/subscription";

/** The subscription groups that come with private podcast feeds. */
const groupsWithFeed: readonly unknown[] = [113, 805];

/** The subscription in whose name the feeds are. */
export const findFeedSubscription = (subscriptions: readonly UserSubscription[]) =>
  subscriptions.find(({ active, subscription_group_id: group }) => active && groupsWithFeed.includes(group));
