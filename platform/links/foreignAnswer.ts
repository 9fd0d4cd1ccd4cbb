import { getRandomBytes } from "expo-crypto";

export type ForeignAnswer =
  | { outcome: "answered"; query: URLSearchParams }
  /** Without an answer: what was done on the page stays unknown. */
  | { outcome: "closed" }
  | { outcome: "failed"; message: string };

/** Opens the page at once, as browsers ask for after a press. It learns as `redirect_uri` where its answer belongs. */
export type OpenForeignPage = (address: string) => Promise<ForeignAnswer>;

/** The page with a sign that nobody can guess, and how to know its answer by it. */
export function signedPage(address: string, answerTo: string) {
  const state = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, "0")).join("");
  const given = new URLSearchParams({ redirect_uri: answerTo, state });
  return {
    state,
    page: `${address}${address.includes("?") ? "&" : "?"}${given}`,
    /** Nothing for what somebody else has sent. */
    answerIn(sent: string) {
      const query = new URLSearchParams(sent.replace(/^[^?]*/, ""));
      return query.get("state") === state ? query : undefined;
    },
  };
}
