import { useLayoutEffect } from "react";

import type { useScrollAnchor as native } from "./useScrollAnchor";

/**
 * Browsers keep the visible content in place themselves. `overflow-anchor` makes them ignore the children before
 * `firstIndex`.
 */
export const useScrollAnchor = ((scrollView, firstIndex) => {
  useLayoutEffect(() => {
    const content = (scrollView.current as unknown as HTMLElement | null)?.firstElementChild;
    for (const [index, child] of [...(content?.children ?? [])].entries())
      (child as HTMLElement).style.setProperty("overflow-anchor", index < firstIndex ? "none" : "auto");
  });
  return {};
}) satisfies typeof native;
