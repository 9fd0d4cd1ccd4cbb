import { getSessionId } from "../../data/http/sessionId";
import { request, type RequestResult } from "../../data/store/request";

let isRunning = false;
/** The session whose member is gone while the profile backend still has its user. */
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

/** Deletes the account at both services that hold it. Once begun it goes on, and a second try takes up what is left. */
export async function deleteAccount(): Promise<RequestResult> {
  if (isRunning) return { isCancelled: true };
  isRunning = true;
  const result = await deleteFromBothServices();
  isRunning = false;
  return result;
}
