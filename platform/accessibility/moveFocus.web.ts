import type { moveFocus as onPhones } from "./moveFocus";

export const moveFocus = ((to) => to.focus()) satisfies typeof onPhones;
