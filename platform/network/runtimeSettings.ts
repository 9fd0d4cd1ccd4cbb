/** Settings from the server of the web build. They override the build's own settings. Empty on phones. */
export type RuntimeSettings = Readonly<Record<string, string | undefined>>;

export const runtimeSettings: RuntimeSettings = {};
