import { getSessionId } from "../../data/http/sessionId";
import { request, type RequestResult } from "../../data/store/request";

let isDeleting = false;
/**
 * ID of the session whose account the member service has deleted, but the profile backend hasn't. A retry then skips
 * the first request.
 */
let partlyDeletedSessionId: number | undefined;

async function deleteFromBothServices(): Promise<RequestResult> {
  const sessionId = getSessionId();
  if (partlyDeletedSessionId !== sessionId) {
    const memberResult = await request("DELETE_QT_USER_API");
    if (!memberResult.success) return memberResult;
    partlyDeletedSessionId = sessionId;
  }
  return request("DELETE_AX_USER_API");
}

/** Deletes the account at both services. If the second request fails, the next call only repeats that one. */
export async function deleteAccount(): Promise<RequestResult> {
  if (isDeleting) return { isCancelled: true };
  isDeleting = true;
  const result = await deleteFromBothServices();
  isDeleting = false;
  return result;
}
