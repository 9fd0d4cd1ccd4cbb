import {
  KESTO_EXPLAINED_COLLECTION_NAME,
  SUBSCRIPTION_COLLECTION_NAME,
  SUBSCRIPTION_HINDI_COLLECTION_NAME,
} from "../../../data/config/content";
import type { CmsCollection } from "../../../data/records/collection";
import { useAnswer } from "../../../data/store/useAnswer";
import { getStoriesByCollection } from "../../../data/utilities/stories";
import { useTranslation } from "../../../i18n/useTranslation";

const none: Partial<CmsCollection> = {};

const askFor = (slug: string) => ({
  of: slug,
  empty: none,
  ask: () => ({ request: { params: { slug } } }),
});

/** What subscriptions have made possible, and stories that explain. */
export function useSubscriptionScreenCollectionHook() {
  const { language } = useTranslation();
  const slug = language === "hi" ? SUBSCRIPTION_HINDI_COLLECTION_NAME : SUBSCRIPTION_COLLECTION_NAME;
  const supported = useAnswer("GET_SUBSCRIPTION_PAGE_COLLECTION_API", askFor(slug));
  const explained = useAnswer("GET_KESTO_EXPLAINED_COLLECTION_API", askFor(KESTO_EXPLAINED_COLLECTION_NAME));

  return {
    isRefresh: supported.isRefresh || explained.isRefresh,
    getSubscripitonCollections: supported.load,
    getKestoExplainedCollections: explained.load,
    subscriptionColleciton: supported.answer.data,
    subscriptionCollecitonLoader: supported.answer.loader,
    subscriptionCollecitonStories: getStoriesByCollection(supported.answer.data),
    kestoExplainedColleciton: explained.answer.data,
    kestoExplainedCollecitonLoader: explained.answer.loader,
    kestoExplainedCollecitonStories: getStoriesByCollection(explained.answer.data),
  };
}
