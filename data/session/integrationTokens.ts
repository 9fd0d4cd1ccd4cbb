import { AX_INTEGRATION_ID_FOR_QT } from "../config/integrations";
import { reportProblem } from "../reportProblem";
import { authStorage } from "../storage/authStorage";
import type { Success } from "../store";
import { getField } from "../store/plainObject";
import { request, type RequestResult } from "../store/request";
import { clearCredentials, hasSession } from "./credentials";
import { dedupeInFlight } from "./dedupeInFlight";

export const LOGIN_AGAIN_MESSAGE = "Something went wrong. Please try login again.";

export const getIntegrationToken = ({ response }: Success) =>
  String(getField(response.headers, "x-integration-token") ?? "");

/** The member service says for another service who the reader is. Without a session nothing is asked. */
async function fetchToken(
  sendRequest: () => Promise<RequestResult>,
  saveToken: (token: string) => Promise<void>,
): Promise<RequestResult> {
  if (!(await hasSession())) return { isCancelled: true };
  const result = await sendRequest();
  const token = result.success && getIntegrationToken(result.success);
  if (token) saveToken(token).catch(reportProblem);
  return result;
}

/** For the subscription platform. */
export const fetchPlatformToken = dedupeInFlight(() =>
  fetchToken(() => request("GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API"), authStorage.setAccessTypeJWTToken),
);

/** For the profile backend. A reader who is refused here has no session any more. */
export const fetchBackendToken = dedupeInFlight(async (): Promise<RequestResult> => {
  const params = { integrationId: AX_INTEGRATION_ID_FOR_QT };
  const result = await fetchToken(
    () => request("GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API", { request: { params } }),
    authStorage.setAxJWTToken,
  );
  if (result.failure?.response?.status !== 401) return result;
  clearCredentials().catch(reportProblem);
  return { failure: { ...result.failure, message: LOGIN_AGAIN_MESSAGE } };
});
