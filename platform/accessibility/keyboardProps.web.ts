import type { KeyboardEvent } from "react";

import type * as native from "./keyboardProps";

/** Roles of controls that should react to the space bar, but don't in browsers. */
const spaceKeyRoles = ["radio", "checkbox", "switch"];

export const spaceKeyProps = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { currentTarget: control } = event;
    if (event.key !== " " || event.target !== control || !spaceKeyRoles.includes(control.role ?? "")) return;
    event.preventDefault(); // otherwise, the page scrolls
    control.click();
  },
} satisfies typeof native.spaceKeyProps;

export const getEnterKeyProps = ((onPress) => ({
  onKeyDown: ({ key }: KeyboardEvent) => {
    if (key === "Enter") onPress?.();
  },
})) satisfies typeof native.getEnterKeyProps;

/** Arrow keys only move the focus and don't select, because some options change the whole app. */
export const getGridArrowKeyProps = ((columnCount) => {
  const stepsByKey: Partial<Record<string, number>> = {
    ArrowRight: 1,
    ArrowLeft: -1,
    ArrowDown: columnCount,
    ArrowUp: -columnCount,
  };
  return {
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const step = stepsByKey[event.key];
      if (!step) return;
      const options = [...event.currentTarget.querySelectorAll<HTMLElement>("[role=radio], button")];
      const nextIndex = options.indexOf(event.target as HTMLElement) + step;
      event.preventDefault();
      // In a list, the focus moves from the last option to the first. In a grid, it stops at the last one.
      (columnCount === 1 ? options.at(nextIndex % options.length) : options[nextIndex])?.focus();
    },
  };
}) satisfies typeof native.getGridArrowKeyProps;

/** A list is a grid with one column. */
export const listArrowKeyProps = getGridArrowKeyProps(1);

export const getTabStopProps = ((isTabStop) => ({
  tabIndex: isTabStop ? 0 : -1,
})) satisfies typeof native.getTabStopProps;
