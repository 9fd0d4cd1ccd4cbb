import type { KeyboardEvent } from "react";

import type * as onPhones from "./keys";

/** Buttons hear the space bar by themselves, and links don't. */
const chosenWithSpace = ["radio", "checkbox", "switch"];

export const spacePresses = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { currentTarget: control } = event;
    if (event.key !== " " || event.target !== control || !chosenWithSpace.includes(control.role ?? "")) return;
    event.preventDefault(); // the page would scroll
    control.click();
  },
} satisfies typeof onPhones.spacePresses;

export const enterFollows = ((follow) => ({
  onKeyDown: ({ key }: KeyboardEvent) => {
    if (key === "Enter") follow?.();
  },
})) satisfies typeof onPhones.enterFollows;

const steps: Partial<Record<string, number>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/** An arrow only leads to the next choice: some of them change the whole app at once. */
export const arrowsLead = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = steps[event.key];
    if (!step) return;
    const choices = [...event.currentTarget.querySelectorAll<HTMLElement>("[role=radio], button")];
    const next = choices.indexOf(event.target as HTMLElement) + step;
    event.preventDefault();
    choices.at(next % choices.length)?.focus();
  },
} satisfies typeof onPhones.arrowsLead;

export const tabStop = ((isStop) => ({ tabIndex: isStop ? 0 : -1 })) satisfies typeof onPhones.tabStop;
