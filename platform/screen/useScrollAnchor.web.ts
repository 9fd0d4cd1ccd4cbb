import { useLayoutEffect } from "react";

import type { useScrollAnchor as native } from "./useScrollAnchor";

/**
 * Browsers keep the visible content in place themselves. With `overflow-anchor: none`, they ignore the children before
 * `firstAnchorIndex`.
 */
export const useScrollAnchor = ((scrollView, firstAnchorIndex) => {
  useLayoutEffect(() => {
    const content = (scrollView.current as unknown as HTMLElement | null)?.firstElementChild;
    for (const [index, child] of [...(content?.children ?? [])].entries())
      (child as HTMLElement).style.setProperty("overflow-anchor", index < firstAnchorIndex ? "none" : "auto");
  });
  return {};
}) satisfies typeof native;
