import { useContext, useEffect, useEffectEvent } from "react";

import type { CmsAuthor } from "../../../data/records/story";
import { DASHBOARD_REDUCER, ON_UNMOUNT, useDashboardHoc, useQuery, useRefreshing } from "../../../data/store";
import { ShellThemeContext } from "../../../theme/ShellTheme";

interface AuthorAsked {
  /** "list" asks for the authors by itself. */
  type?: string;
  authorSlug?: string | null;
  onGetAuthorInfoSuccess?(found: { authorId: CmsAuthor["id"]; authorInfo: CmsAuthor }): void;
  onGetAuthorInfoStoryError?(): void;
}

const none: readonly CmsAuthor[] = [];

/** Every author, and the one behind an address of the site. */
export function useAuthorListHooks({ type, authorSlug, onGetAuthorInfoSuccess, onGetAuthorInfoStoryError }: AuthorAsked = {}) {
  const { actions } = useDashboardHoc();
  const isOffline = Boolean(useContext(ShellThemeContext).isOffline);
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

  const load = useEffectEvent(() => getAuthorList());
  useEffect(() => {
    if (type !== "list" || isOffline) return;
    load();
    return () => actions.GET_AUTHOR_LIST_API_CANCEL(ON_UNMOUNT);
  }, [actions, type, authorSlug, isOffline]);

  return { authorList, getAuthorList, isRefresh };
}
