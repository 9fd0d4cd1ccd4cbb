import { useEffect, useState } from "react";

import { useOnline } from "../../data/state/useOnline";
import { nothingFound, searchList, type Asked, type Found } from "./searchList";

/** A search list that lives with the screen. What failed is asked for again when the connection is back. */
export function useSearchList<Row extends { id: string }>(
  ask: (asked: Asked, page: number) => Promise<readonly Row[]>,
) {
  const isOnline = useOnline();
  const [found, setFound] = useState<Found<Row>>(nothingFound);
  const [list] = useState(() => searchList(ask, setFound));

  useEffect(() => {
    if (isOnline) list.retry();
  }, [isOnline, list]);
  useEffect(() => list.clear, [list]);

  return { ...list, found };
}
