import { getRandomBytes } from "expo-crypto";

export type ExternalPageResult =
  | { outcome: "redirected"; query: URLSearchParams }
  /** Without an answer: what was done on the page stays unknown. */
  | { outcome: "closed" }
  | { outcome: "failed"; message: string };

/** Opens the page at once, as browsers ask for after a press. It learns as `redirect_uri` where its answer belongs. */
export type OpenExternalPage = (url: string) => Promise<ExternalPageResult>;

/** The page with a sign that nobody can guess, and how to know its answer by it. */
export function createRedirectRequest(url: string, redirectUri: string) {
  const state = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, "0")).join("");
  const parameters = new URLSearchParams({ redirect_uri: redirectUri, state });
  return {
    state,
    page: `${url}${url.includes("?") ? "&" : "?"}${parameters}`,
    /** Nothing for what somebody else has sent. */
    parseRedirect(sent: string) {
      const query = new URLSearchParams(sent.replace(/^[^?]*/, ""));
      return query.get("state") === state ? query : undefined;
    },
  };
}
