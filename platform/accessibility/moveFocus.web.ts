import type { moveFocus as native } from "./moveFocus";

export const moveFocus = ((target, options) => {
  const element = target as HTMLElement;
  if (element.tabIndex < 0) element.tabIndex = -1; // headings aren't focusable without an explicit `tabindex`
  element.focus(options);
}) satisfies typeof native;
