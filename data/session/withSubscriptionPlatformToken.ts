import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import { authStorage } from "../storage/authStorage";
import type { RequestResult } from "../store/request";
import { fetchSubscriptionPlatformToken } from "./integrationTokens";
import { renewSession } from "./renewSession";

/**
 * Sends a request to the subscription platform with the user's token, `accesstype_jwt`. After a 401, fetches a new
 * token and retries. If the token request also returns 401, checks whether the session has expired, and if so, logs the
 * user out.
 */
export async function withSubscriptionPlatformToken(
  sendRequest: (query: { key: string; accesstype_jwt: string | null }) => Promise<RequestResult>,
) {
  const sendWithStoredToken = async () =>
    sendRequest({ key: ACCESS_TYPE_KEY_ID, accesstype_jwt: await authStorage.getAccessTypeJWTToken() });
  const result = await sendWithStoredToken();
  if (result.failure?.response?.status !== 401) return result;
  const { failure } = await fetchSubscriptionPlatformToken();
  if (failure?.response?.status !== 401) return sendWithStoredToken();
  await renewSession({ force: true });
  return result;
}
