import { useOnline } from "../../data/state/useOnline";
import { useEffect } from "react";

import { ACCESS_TYPE_KEY_ID } from "../../data/config/settings";
import type { SubscriptionGroup } from "../../data/records/subscription";
import { DASHBOARD_REDUCER, useQuery, useRefreshing } from "../../data/store";
import { actions } from "../../data/store/actions";

const none: readonly SubscriptionGroup[] = [];

const getGroups = (clearData = false) =>
  actions.GET_SUBSCRIPTION_GROUPS_API_CALL({
    clearDataOnStart: clearData,
    dontUpdateReducerOnError: true,
    request: { query: { key: ACCESS_TYPE_KEY_ID } },
  });

/** What the subscription platform sells, and at which price. With the type "list" it is fetched at once. */
export function useSubscriptionGroupsHook({ type }: { type?: "list" } = {}) {
  const subscriptionGroups = useQuery(DASHBOARD_REDUCER, { key: "GET_SUBSCRIPTION_GROUPS_API", default: none });
  const [isRefresh, setIsRefresh] = useRefreshing(subscriptionGroups.loader);
  const isOnline = useOnline();

  useEffect(() => {
    if (type === "list" && isOnline) getGroups();
  }, [type, isOnline]);

  return {
    isRefresh,
    subscriptionGroups,
    getSubscriptionGroups({ refresh = false, clearData }: { refresh?: boolean; clearData?: boolean } = {}) {
      setIsRefresh(refresh);
      getGroups(clearData);
    },
  };
}
