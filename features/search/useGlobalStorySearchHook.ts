import { useState } from "react";

import type { StorySearchPage } from "../../data/records/story";
import { useEndpoint } from "../../data/store/useEndpoint";

const limit = 5;
const noStories: StorySearchPage = {};

/** Searches stories in the content service, with a choice of sort orders. */
export function useGlobalStorySearchHook() {
  const [searchKey, setSearchKey] = useState("");
  const [sortBy, setSortBy] = useState<string>();
  const text = searchKey.trim();
  const { result, refetch, loadMore, isRefresh } = useEndpoint("GET_STORIES_BY_SEARCH_API", {
    id: text ? `${text} by ${sortBy}` : null,
    defaultData: noStories,
    pagination: { size: limit },
    buildCall: ({ offset }) => ({ request: { query: { limit, offset, sort: sortBy, q: text } } }),
  });
  return {
    searchResult: result,
    searchKey,
    onSearchStories: setSearchKey,
    onClearSearch: () => setSearchKey(""),
    sortBy,
    setSortBy,
    getStoriesBySearch: refetch,
    loadMore,
    isRefresh,
  };
}
