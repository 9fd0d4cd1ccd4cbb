import { openAuthSessionAsync } from "expo-web-browser";

import { createRedirectRequest, type OpenExternalPage } from "./externalPageResult";

/** The app's own address: as a link it opens nothing. */
const APP_SCHEME_URL = "kestoriaapp://";

/** Shows a page of somebody else's over the app, until it answers or the reader closes it. */
export const openExternalPage: OpenExternalPage = async (url) => {
  const { page, parseRedirect } = createRedirectRequest(url, APP_SCHEME_URL);
  try {
    const result = await openAuthSessionAsync(page, APP_SCHEME_URL, { preferEphemeralSession: true });
    // On Android any link to the app ends the wait, and closes the page.
    const query = result.type === "success" ? parseRedirect(result.url) : undefined;
    return query ? { outcome: "redirected", query } : { outcome: "closed" };
  } catch (error) {
    return { outcome: "failed", message: error instanceof Error ? error.message : "" };
  }
};
