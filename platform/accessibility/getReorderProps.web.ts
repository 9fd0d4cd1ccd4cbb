import type { KeyboardEvent } from "react";
import type { ViewProps } from "react-native";

import type * as native from "./getReorderProps";

const offsetsByKey = { ArrowUp: -1, ArrowDown: 1 } as const;

export const getReorderProps = (({ onMove }) => {
  const props = {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== "ArrowUp" && event.key !== "ArrowDown") return;
      event.preventDefault(); // otherwise, the page scrolls
      onMove(offsetsByKey[event.key]);
    },
  };
  return props as unknown as ViewProps;
}) satisfies typeof native.getReorderProps;

export const dragStyles = {
  row: { userSelect: "none" } as object,
  handle: { touchAction: "none" } as object,
} satisfies typeof native.dragStyles;
