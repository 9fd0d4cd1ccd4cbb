import type { PageSettings } from "./pageSettings";

declare global {
  var settings: PageSettings | undefined;
}

/** Written by /settings.js, which the page runs before the app. */
export const pageSettings = (globalThis.settings ?? {}) satisfies PageSettings;
