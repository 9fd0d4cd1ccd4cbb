import type { RuntimeSettings } from "./runtimeSettings";

declare global {
  var settings: RuntimeSettings | undefined;
}

/** Written by /settings.js, which the page runs before the app. */
export const runtimeSettings = (globalThis.settings ?? {}) satisfies RuntimeSettings;
