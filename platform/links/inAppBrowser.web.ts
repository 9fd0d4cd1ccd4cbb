import type { InAppBrowser } from "./inAppBrowser";

/** The app is in a browser already: pages open in a tab of their own. */
export const inAppBrowser = {
  isAvailable: async () => false,
  openAuth: () => Promise.reject(new Error("There is no browser inside a browser")),
} satisfies InAppBrowser;
