import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import type { SubscriptionGroup, UserSubscription } from "../records/subscription";
import { dedupeInFlight } from "../session/dedupeInFlight";
import { fetchSubscriptionsWithNewToken } from "../session/subscriptions";
import { requestUntilAnswered } from "../store/requestUntilAnswered";
import { getStoreState } from "../store/storeState";
import { getLoadedGroups } from "./findPlan";

/** Fetches the subscription groups, unless they are in the store. Resolves to undefined if the request fails. */
export const getOrFetchGroups = dedupeInFlight(async (): Promise<readonly SubscriptionGroup[] | undefined> => {
  const endpointKey = "GET_SUBSCRIPTION_GROUPS_API";
  if (!getLoadedGroups(endpointKey).length)
    await requestUntilAnswered(endpointKey, {
      dontUpdateReducerOnError: true,
      request: { query: { key: ACCESS_TYPE_KEY_ID } },
    });
  const groups = getLoadedGroups(endpointKey);
  return groups.length ? groups : undefined;
});

/** Returns the user's subscriptions, or undefined if they haven't been fetched. */
export const getLoadedSubscriptions = () => {
  const { GET_USER_SUBSCRIPTIONS_API: slice, isSubscribbedUser } = getStoreState();
  const list = Array.isArray(slice?.data) ? (slice.data as readonly UserSubscription[]) : undefined;
  // A subscriber's list can't be empty, so an empty one hasn't loaded.
  return isSubscribbedUser && !list?.length ? undefined : list;
};

/** Fetches the user's subscriptions, unless they are in the store. Resolves to undefined if the request fails. */
export async function getOrFetchSubscriptions(): Promise<readonly UserSubscription[] | undefined> {
  if (!getLoadedSubscriptions()) await fetchSubscriptionsWithNewToken();
  return getLoadedSubscriptions();
}

/**
 * Refetches the user's subscriptions, because users can also subscribe on the website. Resolves to the old list if the
 * request fails.
 */
export async function fetchLatestSubscriptions(): Promise<readonly UserSubscription[] | undefined> {
  await fetchSubscriptionsWithNewToken({ shouldHideLoader: true });
  return getLoadedSubscriptions();
}
