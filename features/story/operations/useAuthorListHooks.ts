import { useContext } from "react";

import type { CmsAuthor } from "../../../data/records/story";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery, useRefreshing } from "../../../data/store";
import { ShellThemeContext } from "../../../theme/ShellTheme";
import { useShown } from "./useShown";

interface AuthorAsked {
  /** "list" asks for the authors by itself. */
  type?: string;
  authorSlug?: string | null;
  onGetAuthorInfoSuccess?(found: { authorId: CmsAuthor["id"]; authorInfo: CmsAuthor }): void;
  onGetAuthorInfoStoryError?(): void;
}

const none: readonly CmsAuthor[] = [];

/** Every author, and the one behind an address of the site. */
export function useAuthorListHooks({
  type,
  authorSlug,
  onGetAuthorInfoSuccess,
  onGetAuthorInfoStoryError,
}: AuthorAsked = {}) {
  const { actions } = useDashboardHoc();
  const { isOffline } = useContext(ShellThemeContext);
  const authorList = useQuery(DASHBOARD_REDUCER, {
    key: "GET_AUTHOR_LIST_API",
    default: none,
    initialLoaderState: type === "list",
  });
  const [isRefresh, setRefreshing] = useRefreshing(authorList.loader);

  const tellAuthor = (authors: readonly CmsAuthor[]) => {
    if (!authorSlug) return;
    const author = authors.find(({ slug }) => slug === authorSlug);
    if (author?.id) onGetAuthorInfoSuccess?.({ authorId: author.id, authorInfo: author });
    else onGetAuthorInfoStoryError?.();
  };
  const getAuthorList = ({ refresh = false } = {}) => {
    setRefreshing(refresh);
    actions.GET_AUTHOR_LIST_API_CALL({
      request: { query: { limit: 30000 } },
      callback: {
        successCallback: ({ data }) => tellAuthor(data.data ?? none),
        errorCallback: () => onGetAuthorInfoStoryError?.(),
      },
    });
  };
  useShown("GET_AUTHOR_LIST_API", type === "list" && !isOffline, () => getAuthorList(), authorSlug);

  return { authorList, getAuthorList, isRefresh };
}
