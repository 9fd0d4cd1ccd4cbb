import {
  KESTO_EXPLAINED_COLLECTION_NAME,
  SUBSCRIPTION_COLLECTION_NAME,
  SUBSCRIPTION_HINDI_COLLECTION_NAME,
} from "../../../data/config/content";
import type { CmsCollection } from "../../../data/records/collection";
import { useEndpoint } from "../../../data/store/useEndpoint";
import { getStoriesByCollection } from "../../../data/utilities/stories";
import { useTranslation } from "../../../i18n/useTranslation";

const emptyCollection: Partial<CmsCollection> = {};

const createCollectionEndpointOptions = (slug: string) => ({
  id: slug,
  defaultData: emptyCollection,
  buildCall: () => ({ request: { params: { slug } } }),
});

/** Fetches two collections for the subscription screens: explainers, and stories that subscriptions have paid for. */
export function useSubscriptionScreenCollectionHook() {
  const { language } = useTranslation();
  const slug = language === "hi" ? SUBSCRIPTION_HINDI_COLLECTION_NAME : SUBSCRIPTION_COLLECTION_NAME;
  const subscriptionFundedStories = useEndpoint(
    "GET_SUBSCRIPTION_PAGE_COLLECTION_API",
    createCollectionEndpointOptions(slug),
  );
  const explainers = useEndpoint(
    "GET_KESTO_EXPLAINED_COLLECTION_API",
    createCollectionEndpointOptions(KESTO_EXPLAINED_COLLECTION_NAME),
  );

  return {
    isRefresh: subscriptionFundedStories.isRefresh || explainers.isRefresh,
    getSubscripitonCollections: subscriptionFundedStories.refetch,
    getKestoExplainedCollections: explainers.refetch,
    subscriptionColleciton: subscriptionFundedStories.result.data,
    subscriptionCollecitonLoader: subscriptionFundedStories.result.loader,
    subscriptionCollecitonStories: getStoriesByCollection(subscriptionFundedStories.result.data),
    kestoExplainedColleciton: explainers.result.data,
    kestoExplainedCollecitonLoader: explainers.result.loader,
    kestoExplainedCollecitonStories: getStoriesByCollection(explainers.result.data),
  };
}
