import { useLayoutEffect } from "react";

import type { useScrollAnchor as native } from "./useScrollAnchor";

/** Browsers do it by themselves, and can be told which parts not to go by. */
export const useScrollAnchor = ((page, part) => {
  useLayoutEffect(() => {
    const content = (page.current as unknown as HTMLElement | null)?.firstElementChild;
    for (const [index, each] of [...(content?.children ?? [])].entries())
      (each as HTMLElement).style.setProperty("overflow-anchor", index < part ? "none" : "auto");
  });
  return {};
}) satisfies typeof native;
