/** Settings that the server of the web version sends to the app. They override the settings from build time. */
export type RuntimeSettings = Readonly<Record<string, string | undefined>>;

/** Empty on phones, which only use the settings from build time. */
export const runtimeSettings: RuntimeSettings = {};
