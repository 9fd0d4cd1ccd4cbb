import { useEffect } from "react";

import { SUBSCRIPTION_COLLECTION_NAME } from "../../data/config/content";
import { DASHBOARD_REDUCER, useQuery, useRefreshing } from "../../data/store";
import { actions } from "../../data/store/actions";

const limit = 10;

const getPage = (slug: string, offset: number) =>
  actions.GET_SUBSCRIPTION_COLLECTION_API_CALL({
    request: { params: { slug }, query: { limit, offset } },
    task: { name: "Infinite-Handler", limit, subKey: ["items"], clearDataOnStart: !offset },
  });

/** What the editors say about subscribing, page by page. */
export function useSubscriptionCollectionHook({
  type,
  slug = SUBSCRIPTION_COLLECTION_NAME,
}: { type?: "list"; slug?: string } = {}) {
  const subscriptionCollections = useQuery(DASHBOARD_REDUCER, { key: "GET_SUBSCRIPTION_COLLECTION_API" });
  const [isRefresh, setIsRefresh] = useRefreshing(subscriptionCollections.loader);

  useEffect(() => {
    if (type === "list") getPage(slug, 0);
  }, [type, slug]);

  return {
    isRefresh,
    subscriptionCollections,
    getSubscriptionCollections({ refresh = false, offset = 0 }: { refresh?: boolean; offset?: number } = {}) {
      setIsRefresh(refresh);
      getPage(slug, refresh ? 0 : offset);
    },
  };
}
