import { pageSettings } from "../network/pageSettings";
import { platformName } from "../device/platformName";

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

export type SignIn = (provider: SignInProvider) => Promise<SignInAnswer>;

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

/** The page on which readers tell a provider who they are. It hands its answer to the place named. */
export const signInPage = (provider: SignInProvider, answerTo: string) =>
  `${address}/${provider}?${new URLSearchParams({ client_id: clientIds[provider] ?? "", redirect_uri: answerTo })}`;

/** Reads the answer, which comes as a query. */
export function answerIn(query: string): SignInAnswer {
  const given = new URLSearchParams(query);
  const token = given.get("token");
  if (!token)
    return given.get("error") === "access_denied"
      ? { outcome: "cancelled" }
      : { outcome: "error", message: given.get("error") ?? "" };
  const fullName = { givenName: given.get("given_name"), familyName: given.get("family_name") };
  return { outcome: "token", token, fullName: fullName.givenName || fullName.familyName ? fullName : null };
}
