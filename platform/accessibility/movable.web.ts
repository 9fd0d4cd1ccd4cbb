import type { KeyboardEvent } from "react";
import type { ViewProps } from "react-native";

import type * as onPhones from "./movable";

const steps = { ArrowUp: -1, ArrowDown: 1 } as const;

export const movable = (({ onMove }) => {
  const props = {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== "ArrowUp" && event.key !== "ArrowDown") return;
      event.preventDefault(); // the page would scroll
      onMove(steps[event.key]);
    },
  };
  return props as unknown as ViewProps;
}) satisfies typeof onPhones.movable;

export const dragStyles = {
  row: { userSelect: "none" } as object,
  handle: { touchAction: "none" } as object,
} satisfies typeof onPhones.dragStyles;
