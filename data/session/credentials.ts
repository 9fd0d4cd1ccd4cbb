import { clearCookies } from "../../platform/network/cookies";
import { apiClient } from "../http/apiClient";
import { incrementSessionId } from "../http/sessionId";
import { authStorage } from "../storage/authStorage";
import { waitForAll } from "../utilities/waitForAll";

/** A phone that can't read its secure storage has none, either. */
export const hasSession = async () => Boolean(await authStorage.getCookie().catch(() => null));

/** The client looks at the device before each request, so its own copy goes last. */
async function clearCredential(name: "cookie" | "Authorization", setStored: (value: string) => Promise<void>) {
  try {
    await setStored("");
  } finally {
    delete apiClient.defaults.headers.common[name];
  }
}

/** What services beside the member service know the reader by, and what web pages in the app have left. */
export const clearServiceTokens = () =>
  waitForAll([
    clearCredential("Authorization", authStorage.setAxJWTToken),
    authStorage.setAccessTypeJWTToken(""),
    clearCookies(),
  ]);

/** From now on requests go out as nobody. */
export function clearCredentials() {
  incrementSessionId();
  return waitForAll([
    clearCredential("cookie", authStorage.setCookie),
    clearCredential("Authorization", authStorage.setAxJWTToken),
    clearCookies(),
  ]);
}
