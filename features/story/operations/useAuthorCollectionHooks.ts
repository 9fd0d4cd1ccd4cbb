import type { CmsCollection } from "../../../data/records/collection";
import type { CmsAuthor } from "../../../data/records/story";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery, useRefreshing } from "../../../data/store";
import { pageOnArrival } from "./onArrival";
import { useShown } from "./useShown";

const limit = 15;
const nothing: Partial<CmsCollection> = {};

/** What an author has written, page by page. */
export function useAuthorCollectionHooks({ authorId }: { authorId?: CmsAuthor["id"] } = {}) {
  const { actions } = useDashboardHoc();
  const authorCollections = useQuery(DASHBOARD_REDUCER, {
    key: "GET_AUTHOR_COLLECTION_API",
    filter: authorId ?? "",
    default: nothing,
    initialLoaderState: true,
  });
  const [isRefresh, setRefreshing] = useRefreshing(authorCollections.loader);

  const getAuthorCollection = ({ refresh = false, offset = 0 } = {}) => {
    if (!authorId) return;
    setRefreshing(refresh);
    actions.GET_AUTHOR_COLLECTION_API_CALL({
      request: { params: { authorId }, query: { limit, offset } },
      filter: authorId,
      task: pageOnArrival(offset, limit),
    });
  };
  useShown("GET_AUTHOR_COLLECTION_API", authorId, () => getAuthorCollection());

  return { authorCollections, getAuthorCollection, isRefresh };
}
