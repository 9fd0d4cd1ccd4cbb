// For callers outside the app: no screen uses it. The app has `useSubscriptionScreenCollectionHook`.

import { SUBSCRIPTION_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection } from "../../data/records/collection";
import { useEndpoint } from "../../data/store/useEndpoint";

const none: Partial<CmsCollection> = {};
const limit = 10;

/** What the editors say about subscribing, page by page. With the type "list" it is fetched at once. */
export function useSubscriptionCollectionHook({
  type,
  slug = SUBSCRIPTION_COLLECTION_NAME,
}: { type?: "list"; slug?: string } = {}) {
  const { result, refetch, isRefresh } = useEndpoint("GET_SUBSCRIPTION_COLLECTION_API", {
    id: slug,
    defaultData: none,
    pagination: { size: limit },
    isEnabled: type === "list",
    buildCall: ({ offset }) => ({ request: { params: { slug }, query: { limit, offset } } }),
  });
  return { isRefresh, subscriptionCollections: result, getSubscriptionCollections: refetch };
}
