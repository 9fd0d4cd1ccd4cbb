import { KESTO_LEGAL_FUND_COLLECTION_NAME } from "../../data/config/content";
import type { CmsCollection } from "../../data/records/collection";
import { useEndpoint } from "../../data/store/useEndpoint";
import { getStoriesByCollection } from "../../data/utilities/stories";

const emptyCollection: Partial<CmsCollection> = {};

/** Fetches the stories about the legal fund. */
export function useKestoLegalFundHook() {
  const { result } = useEndpoint("GET_KESTO_LEGAL_FUND_COLLECTION_API", {
    id: KESTO_LEGAL_FUND_COLLECTION_NAME,
    defaultData: emptyCollection,
    buildCall: () => ({ request: { params: { slug: KESTO_LEGAL_FUND_COLLECTION_NAME } } }),
  });
  return {
    mainCollection: result.data,
    mainCollectionLoader: result.loader,
    footerStories: getStoriesByCollection(result.data),
  };
}
