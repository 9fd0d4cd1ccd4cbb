import { sessionInForce } from "../../data/http/sessionInForce";
import { request, type Ended } from "../../data/store/request";

let isRunning = false;
/** The session whose member is gone while the profile backend still has its user. */
let halfDone: number | undefined;

async function deleteBoth(): Promise<Ended> {
  const session = sessionInForce();
  if (halfDone !== session) {
    const member = await request("DELETE_QT_USER_API");
    if (!member.success) return member;
    halfDone = session;
  }
  return request("DELETE_AX_USER_API");
}

/** Deletes the account at both services that hold it. Once begun it goes on, and a second try takes up what is left. */
export async function deleteAccount(): Promise<Ended> {
  if (isRunning) return { isStopped: true };
  isRunning = true;
  const ended = await deleteBoth();
  isRunning = false;
  return ended;
}
