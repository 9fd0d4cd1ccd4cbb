import { useState } from "react";

import type { SearchQuery } from "./createSearchList";
import { toFilterExpression, noFilters } from "./searchFilters";
import { storyIndex } from "./searchIndex";
import { useSearchList } from "./useSearchList";

const hitsPerPage = 50;

const findStories = ({ text, filters }: SearchQuery, page: number) =>
  storyIndex.search(text, { filters: toFilterExpression(filters), page, hitsPerPage });

/** Finds stories in the search index, by words and under filters. */
export function useGlobalStoryGoogleSearchHook() {
  const [searchKey, setSearchKey] = useState("");
  const [filters, setFilters] = useState(noFilters);
  const { found, search, clear, loadMore, refetch } = useSearchList(findStories);

  return {
    searchKey,
    filters,
    /** Changes what the next search is narrowed to. */
    setFilters,
    searchResult: found,
    /** Typed or spoken. */
    onSearchStories(text: string, under = filters) {
      setSearchKey(text);
      if (under !== filters) setFilters(under);
      if (text.trim()) search(text, under);
      else clear();
    },
    /** Without a text, whatever fits the filters. */
    onApplyFilters: () => search(searchKey, filters),
    onClearSearch() {
      setSearchKey("");
      setFilters(noFilters);
      clear();
    },
    loadMore,
    searchAgain: refetch,
  };
}
