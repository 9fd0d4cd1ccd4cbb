import type { KeyboardEvent } from "react";

import type { arrowKeys as onPhones } from "./arrowKeys";

export const arrowKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const controls = [...event.currentTarget.querySelectorAll<HTMLElement>("[tabindex='0']")];
    const at = controls.indexOf(document.activeElement as HTMLElement);
    const next = new Map([
      ["ArrowDown", (at + 1) % controls.length],
      ["ArrowUp", at - 1],
      ["Home", 0],
      ["End", -1],
    ]).get(event.key);
    if (next === undefined) return;
    event.preventDefault();
    controls.at(next)?.focus();
  },
} satisfies typeof onPhones;
