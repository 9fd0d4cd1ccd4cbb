import type { CmsCollection } from "../../data/records/collection";
import type { CmsAuthor } from "../../data/records/story";
import { useAnswer } from "../../data/store/useAnswer";

const limit = 15;
const nothing: Partial<CmsCollection> = {};

/** What an author has written, page by page. */
export function useAuthorCollectionHooks({ authorId }: { authorId?: CmsAuthor["id"] } = {}) {
  const { answer, load, loadMore, isRefresh } = useAnswer("GET_AUTHOR_COLLECTION_API", {
    of: authorId ?? null,
    empty: nothing,
    pages: { size: limit },
    ask: ({ offset }) => ({ request: { params: { authorId: authorId ?? "" }, query: { limit, offset } } }),
  });
  return { authorCollections: answer, getAuthorCollection: load, loadMore, isRefresh };
}
