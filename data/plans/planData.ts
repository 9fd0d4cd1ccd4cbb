import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import type { SubscriptionGroup, UserSubscription } from "../records/subscription";
import { dedupeInFlight } from "../session/dedupeInFlight";
import { fetchSubscriptionsWithNewToken } from "../session/subscriptions";
import { getDashboard } from "../store/dashboardState";
import { requestUntilComplete } from "../store/requestUntilComplete";
import { getLoadedGroups } from "./findPlan";

/** What the platform sells, asked for when it isn't there yet. Undefined when it can't be had. */
export const getOrFetchGroups = dedupeInFlight(async (): Promise<readonly SubscriptionGroup[] | undefined> => {
  const key = "GET_SUBSCRIPTION_GROUPS_API";
  if (!getLoadedGroups(key).length)
    await requestUntilComplete(key, {
      dontUpdateReducerOnError: true,
      request: { query: { key: ACCESS_TYPE_KEY_ID } },
    });
  const groups = getLoadedGroups(key);
  return groups.length ? groups : undefined;
});

/** The reader's, as far as they have been fetched. */
export const getLoadedSubscriptions = () => {
  const { GET_USER_SUBSCRIPTIONS_API: slice, isSubscribbedUser } = getDashboard();
  const list = Array.isArray(slice?.data) ? (slice.data as readonly UserSubscription[]) : undefined;
  return isSubscribbedUser && !list?.length ? undefined : list; // an empty list that was never filled
};

/** What the reader holds, in the same way. */
export async function getOrFetchSubscriptions(): Promise<readonly UserSubscription[] | undefined> {
  if (!getLoadedSubscriptions()) await fetchSubscriptionsWithNewToken();
  return getLoadedSubscriptions();
}

/** The same, asked for anew: readers buy on the website and on other phones, too. Else what was known before counts. */
export async function fetchLatestSubscriptions(): Promise<readonly UserSubscription[] | undefined> {
  await fetchSubscriptionsWithNewToken({ isSilent: true });
  return getLoadedSubscriptions();
}
