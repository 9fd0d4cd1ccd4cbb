import { useEffect, useState } from "react";

import { useOnline } from "../../data/state/useOnline";
import { emptySearch, createSearchList, type SearchQuery, type SearchState } from "./createSearchList";

/** A search list that lives with the screen. What failed is asked for again when the connection is back. */
export function useSearchList<Row extends { id: string }>(
  fetchPage: (query: SearchQuery, page: number) => Promise<readonly Row[]>,
) {
  const isOnline = useOnline();
  const [found, setFound] = useState<SearchState<Row>>(emptySearch);
  const [list] = useState(() => createSearchList(fetchPage, setFound));

  useEffect(() => {
    if (isOnline) list.retry();
  }, [isOnline, list]);
  useEffect(() => list.clear, [list]);

  return { ...list, found };
}
