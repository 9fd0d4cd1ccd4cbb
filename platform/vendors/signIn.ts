import { openAuthSessionAsync } from "expo-web-browser";

import { answerIn, canSignIn, signInPage, type SignIn } from "./signInPage";

/** The app's own address: as a link it opens nothing. */
const HERE = "kestoriaapp://";

/**
 * Asks a provider who the reader is. The providers' own kits need the outlet's accounts and go in here; until then a
 * page of the browser inside the app does their work.
 */
export const signIn: SignIn = async (provider) => {
  if (!canSignIn(provider)) return { outcome: "unavailable" };
  try {
    const result = await openAuthSessionAsync(signInPage(provider, HERE), HERE, { preferEphemeralSession: true });
    return result.type === "success" ? answerIn(result.url.replace(/^[^?]*/, "")) : { outcome: "cancelled" };
  } catch (error) {
    return { outcome: "error", message: error instanceof Error ? error.message : "" };
  }
};
