import { useState } from "react";

import { storyIndex } from "./searchIndex";
import type { Asked } from "./searchList";
import { useSearchList } from "./useSearchList";

export type Facet = "authors" | "sections";

const valuesOf =
  (facet: Facet) =>
  async ({ text }: Asked) =>
    (await storyIndex.searchForFacetValues(facet, text)).map(({ value }) => ({ id: value }));

/** The names that stories can be narrowed to, found by a part of them. */
export function useFacetValues(facet: Facet) {
  const [text, setText] = useState("");
  const { found, search, again } = useSearchList(valuesOf(facet));

  return {
    text,
    values: found.rows.map(({ id }) => id),
    answer: found,
    getFacetValues(part: string) {
      setText(part);
      search(part);
    },
    /** A list that opens without its names asks for them. */
    ensure() {
      if (!found.rows.length && !found.loader) search(text);
    },
    again,
  };
}
