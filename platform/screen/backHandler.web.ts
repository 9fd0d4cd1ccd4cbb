import type { AppBackHandler } from "./backHandler";

const handlers: (() => boolean)[] = [];
let isArmed = false;

/** Keeps one spare history entry under the app. Browsers skip one that was made without a tap before it. */
function arm() {
  if (isArmed) return;
  history.pushState(null, "");
  isArmed = true;
}

/** The browser's back is the phone's back key. */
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
