import { useState } from "react";

import type { StorySearch } from "../../data/records/story";
import { useAnswer } from "../../data/store/useAnswer";

const limit = 5;
const noStories: StorySearch = {};

/** Finds stories by their words in the content service, five at a time, in the order that is chosen. */
export function useGlobalStorySearchHook() {
  const [searchKey, setSearchKey] = useState("");
  const [sortBy, setSortBy] = useState<string>();
  const text = searchKey.trim();
  const { answer, load, loadMore, isRefresh } = useAnswer("GET_STORIES_BY_SEARCH_API", {
    of: text ? `${text} by ${sortBy}` : null,
    empty: noStories,
    pages: { size: limit },
    ask: ({ offset }) => ({ request: { query: { limit, offset, sort: sortBy, q: text } } }),
  });
  return {
    searchResult: answer,
    searchKey,
    onSearchStories: setSearchKey,
    onClearSearch: () => setSearchKey(""),
    sortBy,
    setSortBy,
    getStoriesBySearch: load,
    loadMore,
    isRefresh,
  };
}
