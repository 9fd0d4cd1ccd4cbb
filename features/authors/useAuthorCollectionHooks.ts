import type { CmsCollection } from "../../data/records/collection";
import type { CmsAuthor } from "../../data/records/story";
import { useEndpoint } from "../../data/store/useEndpoint";

/** Number of stories per page. */
const limit = 15;
const emptyCollection: Partial<CmsCollection> = {};

/** Fetches the stories of one author, page by page. The service returns them as a collection. */
export function useAuthorCollectionHooks({ authorId }: { authorId?: CmsAuthor["id"] } = {}) {
  const { result, refetch, loadMore, isRefresh } = useEndpoint("GET_AUTHOR_COLLECTION_API", {
    id: authorId ?? null,
    defaultData: emptyCollection,
    pagination: { size: limit },
    buildCall: ({ offset }) => ({ request: { params: { authorId: authorId ?? "" }, query: { limit, offset } } }),
  });
  return { authorCollections: result, getAuthorCollection: refetch, loadMore, isRefresh };
}
