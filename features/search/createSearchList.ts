import { noFilters, type SearchFilters } from "./searchFilters";

export interface SearchQuery {
  text: string;
  filters: SearchFilters;
}

export interface SearchState<Row> {
  /** What the rows answer; null while nothing is searched for. */
  query: SearchQuery | null;
  rows: readonly Row[];
  loader: boolean;
  /** The last request got no answer. */
  failedWith?: number;
}

/** A search waits for a pause in typing. */
const DEBOUNCE_MS = 100;

export const emptySearch = { query: null, rows: [], loader: false } as const;

/**
 * What a search finds. Only the newest search fills the list. Its pages keep the text and the filters that it began
 * with, and a page with nothing new ends it.
 */
export function createSearchList<Row extends { id: string }>(
  fetchPage: (searchQuery: SearchQuery, page: number) => Promise<readonly Row[]>,
  onChange: (found: SearchState<Row>) => void,
) {
  let found: SearchState<Row> = emptySearch;
  let nextPage = 0;
  let requestedPage = 0;
  let isAtEnd = false;
  let latestRequestId = 0;
  let pause: ReturnType<typeof setTimeout> | undefined;

  const show = (changed: Partial<SearchState<Row>>) => onChange((found = { ...found, ...changed }));

  async function load(page: number) {
    const { query } = found;
    if (!query) return;
    requestedPage = page;
    const requestId = ++latestRequestId;
    show({ loader: true, failedWith: undefined });
    try {
      const newRows = await fetchPage(query, page);
      if (requestId !== latestRequestId) return;
      const current = page ? found.rows : [];
      const known = new Set(current.map(({ id }) => id));
      const added = newRows.filter(({ id }) => !known.has(id));
      nextPage = page + 1;
      isAtEnd = !added.length;
      show({ loader: false, rows: [...current, ...added] });
    } catch {
      // What an earlier search found is no answer to this one.
      if (requestId === latestRequestId) show({ loader: false, failedWith: 0, rows: page ? found.rows : [] });
    }
  }

  const loadMore = () => {
    if (!found.loader && found.rows.length && !isAtEnd) void load(nextPage);
  };
  return {
    /** Starts a new list. The last one stays until the answer is there. */
    search(text: string, filters: SearchFilters = noFilters) {
      clearTimeout(pause);
      latestRequestId++;
      requestedPage = 0;
      show({ query: { text, filters }, loader: true, failedWith: undefined });
      pause = setTimeout(() => void load(0), DEBOUNCE_MS);
    },
    /** The next page, or the one that failed. */
    loadMore,
    refetch: () => void load(0),
    /** Asks again for what failed, and for what is on its way: it may have been cut off. */
    retry() {
      if (!found.loader && found.failedWith === undefined) return;
      clearTimeout(pause);
      void load(requestedPage);
    },
    clear() {
      clearTimeout(pause);
      latestRequestId++;
      if (found !== emptySearch) onChange((found = emptySearch));
    },
  };
}
