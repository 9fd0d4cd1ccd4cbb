import { clearCookies } from "../../platform/network/cookies";
import { apiClient } from "../http/apiClient";
import { nextSession } from "../http/sessionInForce";
import { authStorage } from "../storage/authStorage";
import { tryAll } from "../utilities/tryAll";

/** A phone that can't read its secure storage has none, either. */
export const hasSession = async () => Boolean(await authStorage.getCookie().catch(() => null));

/** The client looks at the device before each request, so its own copy goes last. */
async function drop(name: "cookie" | "Authorization", forget: (value: string) => Promise<void>) {
  try {
    await forget("");
  } finally {
    delete apiClient.defaults.headers.common[name];
  }
}

/** What services beside the member service know the reader by, and what web pages in the app have left. */
export const dropTokens = () =>
  tryAll([drop("Authorization", authStorage.setAxJWTToken), authStorage.setAccessTypeJWTToken(""), clearCookies()]);

/** From now on requests go out as nobody. */
export function dropCredentials() {
  nextSession();
  return tryAll([
    drop("cookie", authStorage.setCookie),
    drop("Authorization", authStorage.setAxJWTToken),
    clearCookies(),
  ]);
}
