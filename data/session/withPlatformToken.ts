import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import { authStorage } from "../storage/authStorage";
import type { Ended } from "../store/request";
import { askPlatformToken } from "./integrationTokens";
import { renewSession } from "./renewSession";

/**
 * Asks the subscription platform as the reader, with a token that is good: it may have run out meanwhile. So may the
 * session, which then ends, so that the reader can log in again.
 */
export async function withPlatformToken(
  send: (query: { key: string; accesstype_jwt: string | null }) => Promise<Ended>,
) {
  const sendNow = async () =>
    send({ key: ACCESS_TYPE_KEY_ID, accesstype_jwt: await authStorage.getAccessTypeJWTToken() });
  const ended = await sendNow();
  if (ended.failure?.response?.status !== 401) return ended;
  const { failure } = await askPlatformToken();
  if (failure?.response?.status !== 401) return sendNow();
  await renewSession({ anew: true });
  return ended;
}
