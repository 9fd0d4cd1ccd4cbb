import type { Service } from "../../server/service";

/** The newest version of the app for each phone, and its page in the store. */
export const appVersions: Service["open"] = () => ({});
