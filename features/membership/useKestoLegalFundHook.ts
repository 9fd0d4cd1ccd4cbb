import { KESTO_LEGAL_FUND_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection } from "../../data/records/collection";
import { useAnswer } from "../../data/store/useAnswer";
import { getStoriesByCollection } from "../../data/utilities/stories";

const none: Partial<CmsCollection> = {};

/** The stories that belong to the legal fund. */
export function useKestoLegalFundHook() {
  const { answer } = useAnswer("GET_KESTO_LEGAL_FUND_COLLECTION_API", {
    of: KESTO_LEGAL_FUND_COLLECTION_NAME,
    empty: none,
    ask: () => ({ request: { params: { slug: KESTO_LEGAL_FUND_COLLECTION_NAME } } }),
  });
  return {
    mainCollection: answer.data,
    mainCollectionLoader: answer.loader,
    footerStories: getStoriesByCollection(answer.data),
  };
}
