import { getSessionId } from "../../data/http/sessionId";
import { request, type RequestResult } from "../../data/store/request";

let isDeleting = false;
/** ID of the session in which only the first of the two deletions succeeded. A retry in that session skips it. */
let partialDeletionSessionId: number | undefined;

async function deleteFromBothServices(): Promise<RequestResult> {
  const sessionId = getSessionId();
  if (partialDeletionSessionId !== sessionId) {
    const memberResult = await request("DELETE_QT_USER_API");
    if (!memberResult.success) return memberResult;
    partialDeletionSessionId = sessionId;
  }
  return request("DELETE_AX_USER_API");
}

/**
 * Deletes the account at the member service, then at the profile backend. If the second request fails, the next call
 * only repeats that one.
 */
export async function deleteAccount(): Promise<RequestResult> {
  if (isDeleting) return { isCancelled: true };
  isDeleting = true;
  const result = await deleteFromBothServices();
  isDeleting = false;
  return result;
}
