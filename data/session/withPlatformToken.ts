import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import { authStorage } from "../storage/authStorage";
import type { RequestResult } from "../store/request";
import { fetchPlatformToken } from "./integrationTokens";
import { renewSession } from "./renewSession";

/**
 * Asks the subscription platform as the reader, with a token that is good: it may have run out meanwhile. So may the
 * session, which then ends, so that the reader can log in again.
 */
export async function withPlatformToken(
  send: (query: { key: string; accesstype_jwt: string | null }) => Promise<RequestResult>,
) {
  const sendWithStoredToken = async () =>
    send({ key: ACCESS_TYPE_KEY_ID, accesstype_jwt: await authStorage.getAccessTypeJWTToken() });
  const result = await sendWithStoredToken();
  if (result.failure?.response?.status !== 401) return result;
  const { failure } = await fetchPlatformToken();
  if (failure?.response?.status !== 401) return sendWithStoredToken();
  await renewSession({ force: true });
  return result;
}
