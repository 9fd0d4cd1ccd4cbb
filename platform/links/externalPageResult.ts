import { getRandomBytes } from "expo-crypto";

export type ExternalPageResult =
  | { outcome: "redirected"; query: URLSearchParams }
  /** The user closed the page before it redirected, so we don't know what they did there. */
  | { outcome: "closed" }
  | { outcome: "failed"; message: string };

/**
 * Opens an external page. Call this directly in a press handler, before any `await`: browsers block popups that open
 * later.
 */
export type OpenExternalPage = (url: string) => Promise<ExternalPageResult>;

/**
 * Adds parameters to the URL of an external page, so that the page redirects to `redirectUri` when the user is done
 * there. One of them is a random `state`, which the page returns with its redirect.
 */
export function createRedirectRequest(url: string, redirectUri: string) {
  const state = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, "0")).join("");
  const parameters = new URLSearchParams({ redirect_uri: redirectUri, state });
  return {
    state,
    pageUrl: `${url}${url.includes("?") ? "&" : "?"}${parameters}`,
    /** Returns the query of a redirect URL, or undefined if its `state` belongs to another request. */
    parseRedirect(url: string) {
      const query = new URLSearchParams(url.replace(/^[^?]*/, ""));
      return query.get("state") === state ? query : undefined;
    },
  };
}
