import { useLayoutEffect } from "react";

import type { useScrollAnchor as native } from "./useScrollAnchor";

/**
 * When rows are added above the visible part of a scroll view, browsers keep one visible child in place.
 * `overflow-anchor: none` prevents them from choosing a child before the first row, such as a header.
 */
export const useScrollAnchor = ((scrollViewRef, firstRowIndex) => {
  useLayoutEffect(() => {
    const content = (scrollViewRef.current as unknown as HTMLElement | null)?.firstElementChild;
    for (const [index, child] of [...(content?.children ?? [])].entries())
      (child as HTMLElement).style.setProperty("overflow-anchor", index < firstRowIndex ? "none" : "auto");
  });
  return {};
}) satisfies typeof native;
