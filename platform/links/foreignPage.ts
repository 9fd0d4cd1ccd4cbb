import { openAuthSessionAsync } from "expo-web-browser";

import { signedPage, type OpenForeignPage } from "./foreignAnswer";

/** The app's own address: as a link it opens nothing. */
const HERE = "kestoriaapp://";

/** Shows a page of somebody else's over the app, until it answers or the reader closes it. */
export const openForeignPage: OpenForeignPage = async (address) => {
  const { page, answerIn } = signedPage(address, HERE);
  try {
    const result = await openAuthSessionAsync(page, HERE, { preferEphemeralSession: true });
    // On Android any link to the app ends the wait, and closes the page.
    const query = result.type === "success" ? answerIn(result.url) : undefined;
    return query ? { outcome: "answered", query } : { outcome: "closed" };
  } catch (error) {
    return { outcome: "failed", message: error instanceof Error ? error.message : "" };
  }
};
