import { useEffect } from "react";

import type { UserSubscription } from "../../data/records/subscription";
import {
  fetchSubscriptions,
  fetchSubscriptionsWithNewToken,
  type FetchSubscriptionsOptions,
} from "../../data/session/subscriptions";
import { useUserStatus } from "../../data/session/useUserStatus";
import { useOnline } from "../../data/state/useOnline";
import { DASHBOARD_REDUCER, useQuery, useRefreshing } from "../../data/store";

interface UserSubscriptionsOptions {
  /** "list" also fetches the subscriptions. Otherwise, the hook only reads them from the app's state. */
  type?: "list";
  /** Called if a subscription is active or pending. */
  onActiveSubscriptionSuccess?(): void;
  /** Called if no subscription is active or pending. */
  onActiveSubscriptionError?(): void;
}

interface GetUserSubscriptionOptions extends FetchSubscriptionsOptions {
  /** True if the user has pulled to refresh. `isRefresh` is then true during the request. */
  refresh?: boolean;
}

const noSubscriptions: readonly UserSubscription[] = [];

const splitIntoOneTimeAndRecurring = (subscriptions: readonly UserSubscription[]) => ({
  all: subscriptions,
  oneTime: subscriptions.filter(({ plan_occurrence }) => plan_occurrence === "One Time"),
  recurring: subscriptions.filter(({ plan_occurrence }) => plan_occurrence === "Recurring"),
});

/** Returns the user's subscriptions. Unmounting doesn't cancel the request, because the login may be waiting for it. */
export function useUserSubscriptionsHook({
  type,
  onActiveSubscriptionSuccess,
  onActiveSubscriptionError,
}: UserSubscriptionsOptions = {}) {
  const userSubscriptions = useQuery(DASHBOARD_REDUCER, {
    key: "GET_USER_SUBSCRIPTIONS_API",
    default: noSubscriptions,
  });
  const { isSignedIn, isSubscriber: isSubscribbedUser } = useUserStatus();
  const isOnline = useOnline();
  const [isRefresh, setIsRefresh] = useRefreshing(userSubscriptions.loader);

  const shouldFetch = type === "list" && isSignedIn && isOnline;
  useEffect(() => {
    if (shouldFetch) void fetchSubscriptionsWithNewToken();
  }, [shouldFetch]);

  const activeSubscriptions = splitIntoOneTimeAndRecurring(
    userSubscriptions.data.filter((subscription) => subscription.active),
  );
  const expiredSubscriptions = splitIntoOneTimeAndRecurring(
    userSubscriptions.data.filter((subscription) => !subscription.active && subscription.status !== "pending"),
  );

  return {
    userSubscriptions,
    isSubscribbedUser,
    isRefresh,
    getUserSubscription({ refresh = false, ...request }: GetUserSubscriptionOptions = {}) {
      setIsRefresh(refresh);
      void fetchSubscriptions(request).then((isSubscriber) => {
        if (isSubscriber) onActiveSubscriptionSuccess?.();
        if (isSubscriber === false) onActiveSubscriptionError?.();
      });
    },
    // "OTS" are one-time subscriptions, and "RS" are recurring subscriptions.
    activSubs: activeSubscriptions.all,
    activeOTS: activeSubscriptions.oneTime,
    activeRS: activeSubscriptions.recurring,
    activeUserSubscriptionData: activeSubscriptions.all[0] ?? ({} as Partial<UserSubscription>),
    expiredSubs: expiredSubscriptions.all,
    expiredOTS: expiredSubscriptions.oneTime,
    expiredRS: expiredSubscriptions.recurring,
    /** Only subscribers can gift stories. */
    showGiftStory: isSubscribbedUser,
  };
}
