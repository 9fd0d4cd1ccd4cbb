import { clearCookies } from "../../platform/network/cookies";
import { apiClient } from "../http/apiClient";
import { incrementSessionId } from "../http/sessionId";
import { authStorage } from "../storage/authStorage";
import { waitForAll } from "../utilities/waitForAll";

/** Returns false if secure storage can't be read. */
export const hasSession = async () => Boolean(await authStorage.getCookie().catch(() => null));

/** Clears storage first, because `apiClient` copies the stored value into its header before each request. */
async function clearCredential(name: "cookie" | "Authorization", saveValue: (value: string) => Promise<void>) {
  try {
    await saveValue("");
  } finally {
    delete apiClient.defaults.headers.common[name];
  }
}

/** Deletes the tokens for services other than the member service, and the cookies of web pages in the app. */
export const clearServiceTokens = () =>
  waitForAll([
    clearCredential("Authorization", authStorage.setAxJWTToken),
    authStorage.setAccessTypeJWTToken(""),
    clearCookies(),
  ]);

/** Deletes the user's credentials. Later requests are sent as a guest. */
export function clearCredentials() {
  incrementSessionId();
  return waitForAll([
    clearCredential("cookie", authStorage.setCookie),
    clearCredential("Authorization", authStorage.setAxJWTToken),
    clearCookies(),
  ]);
}
