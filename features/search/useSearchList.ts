import { useEffect, useState } from "react";

import { useOnline } from "../../data/state/useOnline";
import { emptySearch, createSearchList, type SearchQuery, type SearchState } from "./createSearchList";

/** Returns paginated search results and their actions. Retries a failed request when the connection returns. */
export function useSearchList<Row extends { id: string }>(
  fetchPage: (query: SearchQuery, page: number) => Promise<readonly Row[]>,
) {
  const isOnline = useOnline();
  const [searchState, setSearchState] = useState<SearchState<Row>>(emptySearch);
  const [searchList] = useState(() => createSearchList(fetchPage, setSearchState));

  useEffect(() => {
    if (isOnline) searchList.retry();
  }, [isOnline, searchList]);
  useEffect(() => searchList.clear, [searchList]);

  return { ...searchList, searchState };
}
