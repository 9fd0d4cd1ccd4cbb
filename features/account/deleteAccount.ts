import { getSessionId } from "../../data/http/sessionId";
import { request, type RequestResult } from "../../data/store/request";

let isRunning = false;
/**
 * ID of the session whose account the member service has deleted, but the profile backend hasn't. A retry then skips
 * the first request.
 */
let partlyDeletedSessionId: number | undefined;

async function deleteFromBothServices(): Promise<RequestResult> {
  const session = getSessionId();
  if (partlyDeletedSessionId !== session) {
    const member = await request("DELETE_QT_USER_API");
    if (!member.success) return member;
    partlyDeletedSessionId = session;
  }
  return request("DELETE_AX_USER_API");
}

/** Deletes the account at both services. If the second request fails, the next call only repeats that one. */
export async function deleteAccount(): Promise<RequestResult> {
  if (isRunning) return { isCancelled: true };
  isRunning = true;
  const result = await deleteFromBothServices();
  isRunning = false;
  return result;
}
