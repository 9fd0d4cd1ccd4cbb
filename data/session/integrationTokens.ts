import { AX_INTEGRATION_ID_FOR_QT } from "../config/integrations";
import { reportProblem } from "../reportProblem";
import { authStorage } from "../storage/authStorage";
import type { Success } from "../store";
import { own } from "../store/fields";
import { request, type Ended } from "../store/request";
import { dropCredentials, hasSession } from "./credentials";
import { joined } from "./joined";

export const LOG_IN_AGAIN = "Something went wrong. Please try login again.";

export const tokenIn = ({ response }: Success) => String(own(response.headers, "x-integration-token") ?? "");

/** The member service says for another service who the reader is. Without a session nothing is asked. */
async function askToken(ask: () => Promise<Ended>, keep: (token: string) => Promise<void>): Promise<Ended> {
  if (!(await hasSession())) return { isStopped: true };
  const ended = await ask();
  const token = ended.success && tokenIn(ended.success);
  if (token) keep(token).catch(reportProblem);
  return ended;
}

/** For the subscription platform. */
export const askPlatformToken = joined(() =>
  askToken(() => request("GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API"), authStorage.setAccessTypeJWTToken),
);

/** For the profile backend. A reader who is refused here has no session any more. */
export const askBackendToken = joined(async (): Promise<Ended> => {
  const params = { integrationId: AX_INTEGRATION_ID_FOR_QT };
  const ended = await askToken(
    () => request("GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API", { request: { params } }),
    authStorage.setAxJWTToken,
  );
  if (ended.failure?.response?.status !== 401) return ended;
  dropCredentials().catch(reportProblem);
  return { failure: { ...ended.failure, message: LOG_IN_AGAIN } };
});
