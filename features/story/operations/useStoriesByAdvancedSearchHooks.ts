import { useContext } from "react";

import type { StorySearch } from "../../../data/records/story";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery, useRefreshing } from "../../../data/store";
import { ShellThemeContext } from "../../../theme/ShellTheme";
import { pageOnArrival } from "./onArrival";
import { useShown } from "./useShown";

interface StoriesAsked {
  /** "tag" or "section". */
  type?: string;
  tagSlug?: string;
  sectionId?: number | string;
}

const limit = 5;
const noStories: StorySearch = {};

/** The latest stories of a tag or a section, page by page. */
export function useStoriesByAdvancedSearchHooks({ type, tagSlug, sectionId }: StoriesAsked = {}) {
  const { actions } = useDashboardHoc();
  const { isOffline } = useContext(ShellThemeContext);
  const filter = (type === "section" ? sectionId : tagSlug) ?? "";
  const searchResult = useQuery(DASHBOARD_REDUCER, {
    key: "GET_STORIES_BY_ADVANCED_SEARCH_API",
    filter,
    default: noStories,
    initialLoaderState: true,
  });
  const [isRefresh, setRefreshing] = useRefreshing(searchResult.loader);

  const getStoriesBySearch = ({ refresh = false, offset = 0 } = {}) => {
    if (!type) return;
    setRefreshing(refresh);
    actions.GET_STORIES_BY_ADVANCED_SEARCH_API_CALL({
      request: {
        query: {
          limit,
          offset,
          sort: "latest-published",
          "content-types": "story",
          tag: type === "tag" ? tagSlug : undefined,
          "section-id": type === "section" ? sectionId : undefined,
        },
      },
      filter,
      task: pageOnArrival(offset, limit),
    });
  };
  const isAsked = Boolean(type && (tagSlug || sectionId));
  useShown("GET_STORIES_BY_ADVANCED_SEARCH_API", isAsked && !isOffline && filter, () => getStoriesBySearch());

  return { searchResult, getStoriesBySearch, isRefresh };
}
