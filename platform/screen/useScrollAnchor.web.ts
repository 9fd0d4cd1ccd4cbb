import { useLayoutEffect } from "react";

import type { useScrollAnchor as native } from "./useScrollAnchor";

/**
 * When content is added above the visible part of a scroll view, browsers keep one of its visible children in place.
 * `overflow-anchor: none` prevents them from choosing a child before `firstAnchorIndex`.
 */
export const useScrollAnchor = ((scrollView, firstAnchorIndex) => {
  useLayoutEffect(() => {
    const content = (scrollView.current as unknown as HTMLElement | null)?.firstElementChild;
    for (const [index, child] of [...(content?.children ?? [])].entries())
      (child as HTMLElement).style.setProperty("overflow-anchor", index < firstAnchorIndex ? "none" : "auto");
  });
  return {};
}) satisfies typeof native;
