import { platformName } from "../device/platformName";
import { openExternalPage } from "../links/openExternalPage";
import { runtimeSettings } from "../network/runtimeSettings";

export type SignInProvider = "google" | "facebook" | "apple";

export type SignInResult =
  | {
      outcome: "token";
      token: string;
      /** Only Apple provides the name, and only at the first login. */
      fullName: { givenName: string | null; familyName: string | null } | null;
    }
  | { outcome: "cancelled" }
  /** The provider isn't configured. */
  | { outcome: "unavailable" }
  | { outcome: "error"; message: string };

const baseUrl = runtimeSettings.SIGN_IN_BASE_URL ?? process.env.EXPO_PUBLIC_SIGN_IN_BASE_URL;

export const GOOGLE_WEB_CLIENT_ID =
  runtimeSettings.GOOGLE_WEB_CLIENT_ID ?? process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? "";
export const GOOGLE_IOS_CLIENT_ID =
  runtimeSettings.GOOGLE_IOS_CLIENT_ID ?? process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? "";

/** The app's id at each provider. */
const clientIds: Readonly<Record<SignInProvider, string | undefined>> = {
  google: platformName === "ios" ? GOOGLE_IOS_CLIENT_ID : GOOGLE_WEB_CLIENT_ID,
  facebook: runtimeSettings.FACEBOOK_APP_ID ?? process.env.EXPO_PUBLIC_FACEBOOK_APP_ID,
  apple: runtimeSettings.APPLE_SERVICE_ID ?? process.env.EXPO_PUBLIC_APPLE_SERVICE_ID,
};

export const canSignIn = (provider: SignInProvider) => Boolean(baseUrl && clientIds[provider]);

function parseSignInResult(query: URLSearchParams): SignInResult {
  const token = query.get("token");
  const error = query.get("error") ?? "";
  if (!token) return error === "access_denied" ? { outcome: "cancelled" } : { outcome: "error", message: error };
  const fullName = { givenName: query.get("given_name"), familyName: query.get("family_name") };
  return { outcome: "token", token, fullName: fullName.givenName || fullName.familyName ? fullName : null };
}

/** Opens the provider's login page. Call the provider's SDK here instead once it is installed. */
export async function signIn(provider: SignInProvider): Promise<SignInResult> {
  if (!canSignIn(provider)) return { outcome: "unavailable" };
  const clientQuery = new URLSearchParams({ client_id: clientIds[provider] ?? "" });
  const result = await openExternalPage(`${baseUrl}/${provider}?${clientQuery}`);
  if (result.outcome === "redirected") return parseSignInResult(result.query);
  return result.outcome === "closed" ? { outcome: "cancelled" } : { outcome: "error", message: result.message };
}
