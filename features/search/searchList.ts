import { noFilters, type SearchFilters } from "./searchFilters";

export interface Asked {
  text: string;
  filters: SearchFilters;
}

export interface Found<Row> {
  /** What the rows answer; null while nothing is searched for. */
  asked: Asked | null;
  rows: readonly Row[];
  loader: boolean;
  /** The last request got no answer. */
  failedWith?: number;
}

/** A search waits for a pause in typing. */
const PAUSE = 100;

export const nothingFound = { asked: null, rows: [], loader: false } as const;

/**
 * What a search finds. Only the newest search fills the list. Its pages keep the text and the filters that it began
 * with, and a page with nothing new ends it.
 */
export function searchList<Row extends { id: string }>(
  ask: (asked: Asked, page: number) => Promise<readonly Row[]>,
  tell: (found: Found<Row>) => void,
) {
  let found: Found<Row> = nothingFound;
  let nextPage = 0;
  let askedPage = 0;
  let isAtEnd = false;
  let newest = 0;
  let pause: ReturnType<typeof setTimeout> | undefined;

  const show = (changed: Partial<Found<Row>>) => tell((found = { ...found, ...changed }));

  async function load(page: number) {
    const { asked } = found;
    if (!asked) return;
    askedPage = page;
    const turn = ++newest;
    show({ loader: true, failedWith: undefined });
    try {
      const answer = await ask(asked, page);
      if (turn !== newest) return;
      const held = page ? found.rows : [];
      const known = new Set(held.map(({ id }) => id));
      const added = answer.filter(({ id }) => !known.has(id));
      nextPage = page + 1;
      isAtEnd = !added.length;
      show({ loader: false, rows: [...held, ...added] });
    } catch {
      // What an earlier search found is no answer to this one.
      if (turn === newest) show({ loader: false, failedWith: 0, rows: page ? found.rows : [] });
    }
  }

  const more = () => {
    if (!found.loader && found.rows.length && !isAtEnd) void load(nextPage);
  };
  return {
    /** Starts a new list. The last one stays until the answer is there. */
    search(text: string, filters: SearchFilters = noFilters) {
      clearTimeout(pause);
      newest++;
      askedPage = 0;
      show({ asked: { text, filters }, loader: true, failedWith: undefined });
      pause = setTimeout(() => void load(0), PAUSE);
    },
    /** The next page, or the one that failed. */
    more,
    again: () => void load(0),
    /** Asks again for what failed, and for what is on its way: it may have been cut off. */
    retry() {
      if (!found.loader && found.failedWith === undefined) return;
      clearTimeout(pause);
      void load(askedPage);
    },
    clear() {
      clearTimeout(pause);
      newest++;
      if (found !== nothingFound) tell((found = nothingFound));
    },
  };
}
