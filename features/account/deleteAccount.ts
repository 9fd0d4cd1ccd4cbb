import { getSessionId } from "../../data/http/sessionId";
import { request, type RequestResult } from "../../data/store/request";

let isDeleting = false;
/** ID of the session in which the member service has deleted the account. */
let memberDeletedInSessionId: number | undefined;

async function deleteFromBothServices(): Promise<RequestResult> {
  const sessionId = getSessionId();
  if (memberDeletedInSessionId !== sessionId) {
    const memberServiceResult = await request("DELETE_QT_USER_API");
    if (!memberServiceResult.success) return memberServiceResult;
    memberDeletedInSessionId = sessionId;
  }
  return request("DELETE_AX_USER_API");
}

/**
 * Deletes the account at the member service, then at the profile backend. If the profile backend fails, the next call
 * only repeats the request to the profile backend.
 */
export async function deleteAccount(): Promise<RequestResult> {
  if (isDeleting) return { isCancelled: true };
  isDeleting = true;
  const result = await deleteFromBothServices();
  isDeleting = false;
  return result;
}
