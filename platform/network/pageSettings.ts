/** Settings that the place serving the app adds to those of the build. Phones have none. */
export type PageSettings = Readonly<Record<string, string | undefined>>;

export const pageSettings: PageSettings = {};
