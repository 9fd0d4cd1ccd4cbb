import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import type { SubscriptionGroup, UserSubscription } from "../records/subscription";
import { joined } from "../session/joined";
import { renewSubscriptions } from "../session/subscriptions";
import { insist } from "../store/insist";
import { getDashboard } from "../store/tree";
import { groupsNow } from "./findPlan";

/** What the platform sells, asked for when it isn't there yet. Undefined when it can't be had. */
export const knownGroups = joined(async (): Promise<readonly SubscriptionGroup[] | undefined> => {
  const key = "GET_SUBSCRIPTION_GROUPS_API";
  if (!groupsNow(key).length)
    await insist(key, { dontUpdateReducerOnError: true, request: { query: { key: ACCESS_TYPE_KEY_ID } } });
  const held = groupsNow(key);
  return held.length ? held : undefined;
});

/** The reader's, as far as they have been fetched. */
export const subscriptionsNow = () => {
  const { GET_USER_SUBSCRIPTIONS_API: slice, isSubscribbedUser } = getDashboard();
  const list = Array.isArray(slice?.data) ? (slice.data as readonly UserSubscription[]) : undefined;
  return isSubscribbedUser && !list?.length ? undefined : list; // an empty list that was never filled
};

/** What the reader holds, in the same way. */
export async function knownSubscriptions(): Promise<readonly UserSubscription[] | undefined> {
  if (!subscriptionsNow()) await renewSubscriptions();
  return subscriptionsNow();
}

/** The same, asked for anew: readers buy on the website and on other phones, too. Else what was known before counts. */
export async function newestSubscriptions(): Promise<readonly UserSubscription[] | undefined> {
  await renewSubscriptions({ isQuiet: true });
  return subscriptionsNow();
}
