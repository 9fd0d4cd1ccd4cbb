import type { RuntimeSettings } from "./runtimeSettings";

declare global {
  var settings: RuntimeSettings | undefined;
}

/** Set by /settings.js, which runs before the app. */
export const runtimeSettings = (globalThis.settings ?? {}) satisfies RuntimeSettings;
