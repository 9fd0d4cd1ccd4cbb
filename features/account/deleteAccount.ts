import { getSessionId } from "../../data/http/sessionId";
import { request, type RequestResult } from "../../data/store/request";

let isDeleting = false;
/** ID of the session in which the member service has deleted the account. A retry only calls the profile backend. */
let partialDeletionSessionId: number | undefined;

async function deleteFromBothServices(): Promise<RequestResult> {
  const sessionId = getSessionId();
  if (partialDeletionSessionId !== sessionId) {
    const memberDeletionResult = await request("DELETE_QT_USER_API");
    if (!memberDeletionResult.success) return memberDeletionResult;
    partialDeletionSessionId = sessionId;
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
