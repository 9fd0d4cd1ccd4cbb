import { useLayoutEffect } from "react";

import type { useKeptFrom as onPhones } from "./keptFrom";

/** Browsers do it by themselves, and can be told which parts not to go by. */
export const useKeptFrom = ((page, part) => {
  useLayoutEffect(() => {
    const content = (page.current as unknown as HTMLElement | null)?.firstElementChild;
    for (const [index, each] of [...(content?.children ?? [])].entries())
      (each as HTMLElement).style.setProperty("overflow-anchor", index < part ? "none" : "auto");
  });
  return {};
}) satisfies typeof onPhones;
