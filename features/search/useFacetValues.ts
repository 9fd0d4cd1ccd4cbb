import { useState } from "react";

import type { SearchQuery } from "./createSearchList";
import { storyIndex } from "./searchIndex";
import { useSearchList } from "./useSearchList";

export type Facet = "authors" | "sections";

const createFacetSearch =
  (facet: Facet) =>
  async ({ text }: SearchQuery) =>
    (await storyIndex.searchForFacetValues(facet, text)).map(({ value }) => ({ id: value }));

/** Searches the authors or sections that stories can be filtered by. */
export function useFacetValues(facet: Facet) {
  const [text, setText] = useState("");
  const { found, search, refetch } = useSearchList(createFacetSearch(facet));

  return {
    text,
    values: found.rows.map(({ id }) => id),
    result: found,
    getFacetValues(part: string) {
      setText(part);
      search(part);
    },
    fetchIfNeeded() {
      if (!found.rows.length && !found.loader) search(text);
    },
    refetch,
  };
}
