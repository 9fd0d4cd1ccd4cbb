import type { Service } from "../../server/service";

/** Latest version of the app for each platform, with its page in the app store. */
export const appVersions: Service["createRoutes"] = (state) => ({
  "GET /app-versions.json": () => {
    const latest = { version: state.latestAppVersion, store_url: state.settings.appDownloadURL };
    return Response.json({ android: latest, ios: latest });
  },
});
