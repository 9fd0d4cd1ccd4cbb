/** Settings that the place serving the app adds to those of the build. Phones have none. */
export type RuntimeSettings = Readonly<Record<string, string | undefined>>;

export const runtimeSettings: RuntimeSettings = {};
