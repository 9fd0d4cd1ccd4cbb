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

/** Fetches stories that subscriptions have funded, and explainers. */
export function useSubscriptionScreenCollectionHook() {
  const { language } = useTranslation();
  const slug = language === "hi" ? SUBSCRIPTION_HINDI_COLLECTION_NAME : SUBSCRIPTION_COLLECTION_NAME;
  const fundedStories = useEndpoint("GET_SUBSCRIPTION_PAGE_COLLECTION_API", createCollectionEndpointOptions(slug));
  const explainers = useEndpoint(
    "GET_KESTO_EXPLAINED_COLLECTION_API",
    createCollectionEndpointOptions(KESTO_EXPLAINED_COLLECTION_NAME),
  );

  return {
    isRefresh: fundedStories.isRefresh || explainers.isRefresh,
    getSubscripitonCollections: fundedStories.refetch,
    getKestoExplainedCollections: explainers.refetch,
    subscriptionColleciton: fundedStories.result.data,
    subscriptionCollecitonLoader: fundedStories.result.loader,
    subscriptionCollecitonStories: getStoriesByCollection(fundedStories.result.data),
    kestoExplainedColleciton: explainers.result.data,
    kestoExplainedCollecitonLoader: explainers.result.loader,
    kestoExplainedCollecitonStories: getStoriesByCollection(explainers.result.data),
  };
}
