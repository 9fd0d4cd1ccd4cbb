import type { KeyboardEvent } from "react";

import type { linkKey as phoneSide } from "./linkKey";

export const linkKey = ((follow) =>
  follow && {
    onKeyDown: ({ key }: KeyboardEvent) => {
      if (key === "Enter") follow();
    },
  }) satisfies typeof phoneSide;
