import type { moveFocus as native } from "./moveFocus";

export const moveFocus = ((to, how) => {
  const element = to as HTMLElement;
  if (element.tabIndex < 0) element.tabIndex = -1; // without saying so, a heading can't have it
  element.focus(how);
}) satisfies typeof native;
