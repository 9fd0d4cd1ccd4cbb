import type { AppBackHandler } from "./backHandler";

const handlers: (() => boolean)[] = [];
let isArmed = false;

/**
 * Adds a history entry, so that the browser's back button fires `popstate` and doesn't leave the app. Browsers skip
 * entries that were added without a user gesture.
 */
function arm() {
  if (isArmed) return;
  history.pushState(null, "");
  isArmed = true;
}

/** Makes the browser's back button work like Android's. */
window.addEventListener("popstate", () => {
  isArmed = false;
  if ([...handlers].reverse().some((handle) => handle())) arm();
  else history.back();
});

export const backHandler = {
  arm,
  exit: () => history.go(isArmed ? -2 : -1),
  add(handler) {
    handlers.push(handler);
    return () => void handlers.splice(handlers.indexOf(handler), 1);
  },
} satisfies AppBackHandler;
