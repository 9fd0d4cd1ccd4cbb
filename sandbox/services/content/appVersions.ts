import type { Service } from "../../server/service";

/** Serves the latest version of the app for each platform, with the URL of its page in the app store. */
export const appVersions: Service["createRoutes"] = (state) => ({
  "GET /app-versions.json": () => {
    const latestVersion = { version: state.latestAppVersion, store_url: state.settings.appDownloadURL };
    return Response.json({ android: latestVersion, ios: latestVersion });
  },
});
