import type { Service } from "../../server/service";

/** The newest version of the app for each phone, and its page in the store. */
export const appVersions: Service["createRoutes"] = (state) => ({
  "GET /app-versions.json": () => {
    const newest = { version: state.newestVersion, store_url: state.settings.appDownloadURL };
    return Response.json({ android: newest, ios: newest });
  },
});
