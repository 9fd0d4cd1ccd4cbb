import type { KeyboardEvent } from "react";

import type * as native from "./keyboardProps";

/** Buttons hear the space bar by themselves, and links don't. */
const chosenWithSpace = ["radio", "checkbox", "switch"];

export const spaceKeyProps = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { currentTarget: control } = event;
    if (event.key !== " " || event.target !== control || !chosenWithSpace.includes(control.role ?? "")) return;
    event.preventDefault(); // the page would scroll
    control.click();
  },
} satisfies typeof native.spaceKeyProps;

export const getEnterKeyProps = ((follow) => ({
  onKeyDown: ({ key }: KeyboardEvent) => {
    if (key === "Enter") follow?.();
  },
})) satisfies typeof native.getEnterKeyProps;

/** An arrow only leads to the next choice: some of them change the whole app at once. */
export const getArrowKeyProps = ((columns) => {
  const steps: Partial<Record<string, number>> = {
    ArrowRight: 1,
    ArrowLeft: -1,
    ArrowDown: columns,
    ArrowUp: -columns,
  };
  return {
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const step = steps[event.key];
      if (!step) return;
      const choices = [...event.currentTarget.querySelectorAll<HTMLElement>("[role=radio], button")];
      const next = choices.indexOf(event.target as HTMLElement) + step;
      event.preventDefault();
      // A list goes round, a table ends at its edges.
      (columns === 1 ? choices.at(next % choices.length) : choices[next])?.focus();
    },
  };
}) satisfies typeof native.getArrowKeyProps;

export const arrowKeyProps = getArrowKeyProps(1);

export const getTabStopProps = ((isStop) => ({ tabIndex: isStop ? 0 : -1 })) satisfies typeof native.getTabStopProps;
