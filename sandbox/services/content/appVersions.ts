import type { Service } from "../../server/service";

/** Creates the endpoint that returns the latest version of the app for each platform, and the URL of its store page. */
export const appVersions: Service["createRoutes"] = (state) => ({
  "GET /app-versions.json": () => {
    const latestVersion = { version: state.latestAppVersion, store_url: state.settings.appDownloadURL };
    return Response.json({ android: latestVersion, ios: latestVersion });
  },
});
