/** Settings that the web build's server provides. They override the settings from build time. Empty on phones. */
export type RuntimeSettings = Readonly<Record<string, string | undefined>>;

export const runtimeSettings: RuntimeSettings = {};
