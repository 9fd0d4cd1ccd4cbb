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

interface Options {
  /** "list" fetches the subscriptions. Otherwise, the hook only reads them from the store. */
  type?: "list";
  /** Called if a subscription is active or pending. */
  onActiveSubscriptionSuccess?(): void;
  onActiveSubscriptionError?(): void;
}

const none: readonly UserSubscription[] = [];

const split = (subscriptions: readonly UserSubscription[]) => ({
  all: subscriptions,
  oneTime: subscriptions.filter(({ plan_occurrence }) => plan_occurrence === "One Time"),
  recurring: subscriptions.filter(({ plan_occurrence }) => plan_occurrence === "Recurring"),
});

/** Returns the user's subscriptions. Unmounting doesn't cancel the request, because the login may be waiting for it. */
export function useUserSubscriptionsHook({
  type,
  onActiveSubscriptionSuccess,
  onActiveSubscriptionError,
}: Options = {}) {
  const userSubscriptions = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_SUBSCRIPTIONS_API", default: none });
  const { isSignedIn, isSubscriber: isSubscribbedUser } = useUserStatus();
  const isOnline = useOnline();
  const [isRefresh, setIsRefresh] = useRefreshing(userSubscriptions.loader);

  const shouldFetch = type === "list" && isSignedIn && isOnline;
  useEffect(() => {
    if (shouldFetch) void fetchSubscriptionsWithNewToken();
  }, [shouldFetch]);

  const active = split(userSubscriptions.data.filter((subscription) => subscription.active));
  const expired = split(
    userSubscriptions.data.filter((subscription) => !subscription.active && subscription.status !== "pending"),
  );

  return {
    userSubscriptions,
    isSubscribbedUser,
    isRefresh,
    getUserSubscription({ refresh = false, ...request }: FetchSubscriptionsOptions & { refresh?: boolean } = {}) {
      setIsRefresh(refresh);
      void fetchSubscriptions(request).then((isSubscriber) => {
        if (isSubscriber) onActiveSubscriptionSuccess?.();
        if (isSubscriber === false) onActiveSubscriptionError?.();
      });
    },
    activSubs: active.all,
    activeOTS: active.oneTime,
    activeRS: active.recurring,
    activeUserSubscriptionData: active.all[0] ?? ({} as Partial<UserSubscription>),
    expiredSubs: expired.all,
    expiredOTS: expired.oneTime,
    expiredRS: expired.recurring,
    /** Only subscribers can gift stories. */
    showGiftStory: isSubscribbedUser,
  };
}
