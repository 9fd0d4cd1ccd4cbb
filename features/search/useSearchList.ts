import { useEffect, useState } from "react";

import { useOnline } from "../../data/state/useOnline";
import { emptySearch, createSearchList, type SearchQuery, type SearchState } from "./createSearchList";

/** Keeps a search list for the lifetime of the screen. Retries a failed request when the connection returns. */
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
