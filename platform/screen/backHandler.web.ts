import type { AppBackHandler } from "./backHandler";

const handlers: (() => boolean)[] = [];
let hasHistoryEntry = false;

/**
 * Adds a history entry, so that the browser's back button fires `popstate` and doesn't leave the app. Only works after
 * a tap or key press: the back button skips entries that a page adds without one.
 */
function addHistoryEntry() {
  if (hasHistoryEntry) return;
  history.pushState(null, "");
  hasHistoryEntry = true;
}

/** Makes the browser's back button work like Android's. */
window.addEventListener("popstate", () => {
  hasHistoryEntry = false;
  if ([...handlers].reverse().some((handle) => handle())) addHistoryEntry();
  else history.back();
});

export const backHandler = {
  addHistoryEntry,
  exit: () => history.go(hasHistoryEntry ? -2 : -1),
  add(handler) {
    handlers.push(handler);
    return () => void handlers.splice(handlers.indexOf(handler), 1);
  },
} satisfies AppBackHandler;
