import type { Service } from "../../server/service";

/** The newest version of the app for each phone, and its page in the store. */
export const appVersions: Service["open"] = (world) => ({
  "GET /app-versions.json": () => {
    const newest = { version: world.newestVersion, store_url: world.settings.appDownloadURL };
    return Response.json({ android: newest, ios: newest });
  },
});
