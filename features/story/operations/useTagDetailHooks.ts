import type { CmsAuthor } from "../../../data/records/story";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery, useRefreshing } from "../../../data/store";
import { replaceOnArrival } from "./onArrival";
import { useShown } from "./useShown";

const nobody: Partial<CmsAuthor> = {};

/** One author's record. */
export function useTagDetailHooks({ authorId }: { authorId?: CmsAuthor["id"] } = {}) {
  const { actions } = useDashboardHoc();
  const authorDetail = useQuery(DASHBOARD_REDUCER, {
    key: "GET_AUTHOR_DETAIL_API",
    filter: authorId ?? "",
    default: nobody,
    initialLoaderState: true,
  });
  const [isRefresh, setRefreshing] = useRefreshing(authorDetail.loader);

  const getAuthorDetail = ({ refresh = false } = {}) => {
    if (!authorId) return;
    setRefreshing(refresh);
    actions.GET_AUTHOR_DETAIL_API_CALL({ request: { params: { authorId } }, filter: authorId, task: replaceOnArrival });
  };
  useShown("GET_AUTHOR_DETAIL_API", authorId, () => getAuthorDetail());

  return { authorDetail, getAuthorDetail, isRefresh };
}
