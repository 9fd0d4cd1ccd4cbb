import { platformName } from "../device/platformName";
import { openForeignPage } from "../links/foreignPage";
import { pageSettings } from "../network/pageSettings";

export type SignInProvider = "google" | "facebook" | "apple";

export type SignInAnswer =
  | {
      outcome: "token";
      token: string;
      /** Apple alone tells it, and only the first time. */
      fullName: { givenName: string | null; familyName: string | null } | null;
    }
  | { outcome: "cancelled" }
  /** The outlet has no account with the provider. */
  | { outcome: "unavailable" }
  | { outcome: "error"; message: string };

const address = pageSettings.SIGN_IN_BASE_URL ?? process.env.EXPO_PUBLIC_SIGN_IN_BASE_URL;

export const GOOGLE_WEB_CLIENT_ID =
  pageSettings.GOOGLE_WEB_CLIENT_ID ?? process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? "";
export const GOOGLE_IOS_CLIENT_ID =
  pageSettings.GOOGLE_IOS_CLIENT_ID ?? process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? "";

/** Under which each provider knows the app. */
const clientIds: Readonly<Record<SignInProvider, string | undefined>> = {
  google: platformName === "ios" ? GOOGLE_IOS_CLIENT_ID : GOOGLE_WEB_CLIENT_ID,
  facebook: pageSettings.FACEBOOK_APP_ID ?? process.env.EXPO_PUBLIC_FACEBOOK_APP_ID,
  apple: pageSettings.APPLE_SERVICE_ID ?? process.env.EXPO_PUBLIC_APPLE_SERVICE_ID,
};

export const canSignIn = (provider: SignInProvider) => Boolean(address && clientIds[provider]);

function answerIn(query: URLSearchParams): SignInAnswer {
  const token = query.get("token");
  const error = query.get("error") ?? "";
  if (!token) return error === "access_denied" ? { outcome: "cancelled" } : { outcome: "error", message: error };
  const fullName = { givenName: query.get("given_name"), familyName: query.get("family_name") };
  return { outcome: "token", token, fullName: fullName.givenName || fullName.familyName ? fullName : null };
}

/**
 * Asks a provider who the reader is. The providers' own kits need the outlet's accounts and go in here; until then a
 * page of theirs does the work.
 */
export async function signIn(provider: SignInProvider): Promise<SignInAnswer> {
  if (!canSignIn(provider)) return { outcome: "unavailable" };
  const client = new URLSearchParams({ client_id: clientIds[provider] ?? "" });
  const answer = await openForeignPage(`${address}/${provider}?${client}`);
  if (answer.outcome === "answered") return answerIn(answer.query);
  return answer.outcome === "closed" ? { outcome: "cancelled" } : { outcome: "error", message: answer.message };
}
