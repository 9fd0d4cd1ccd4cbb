import { isSubscriberOnly } from "../config/features";
import { sessionInForce } from "../http/sessionInForce";
import { request } from "../store/request";
import { getDashboard } from "../store/tree";
import { changeRecord } from "./changeRecord";
import { hasSession } from "./credentials";
import { endSession } from "./endSession";
import { askBackendToken, LOG_IN_AGAIN } from "./integrationTokens";
import { joined } from "./joined";
import { isVerified, keepAxProfile, keepMember, memberOf } from "./profiles";
import "./repeatRefused";
import { renewSubscriptions } from "./subscriptions";

/** How far the services know the reader now. */
export interface Renewal {
  /** All of them do. */
  isWhole?: true;
  /** Only a login helps. */
  needsLogin?: boolean;
  /** What the reader should hear of it: in a service's words, or "". */
  message?: string;
}

function becomeGuest(message?: string): Renewal {
  endSession();
  return { needsLogin: true, message };
}

/** The profile backend's token, and its record of the reader. */
async function enterBackend(): Promise<Renewal> {
  const token = await askBackendToken();
  if (token.isStopped) return { needsLogin: true, message: LOG_IN_AGAIN };
  if (token.failure?.response?.status === 401) return becomeGuest(token.failure.message);
  if (token.failure) return { message: token.failure.message };

  const { success, failure } = await changeRecord();
  if (!success) return { message: failure?.message ?? "" };
  keepAxProfile(success.data.data ?? {});
  return { isWhole: true };
}

/** With the session that the phone holds. Services that fail end none, nor does an answer that names nobody. */
async function goOn(): Promise<Renewal> {
  const { success, failure } = await request("GET_USER_PROFILE_API");
  const status = failure?.response?.status ?? 0;
  if (status === 401) return becomeGuest();
  if (!success) return { needsLogin: status >= 400 && status < 500 && status !== 429 };
  const member = memberOf(success.data.data);
  if (!member?.id) return {};
  if (!isVerified(member)) return becomeGuest();
  keepMember(success.data.data);

  const plans = isSubscriberOnly ? await renewSubscriptions() : undefined;
  if (plans?.needsLogin) return becomeGuest(plans.message);
  return plans && !plans.isWhole ? plans : enterBackend();
}

/** After the member service has let the reader in. The plans come first: the story that asked for the login opens. */
async function logIn(): Promise<Renewal> {
  const plans = await renewSubscriptions();
  return plans.isWhole ? enterBackend() : plans;
}

/** The session that all services have confirmed since the app started. */
let confirmed: number | undefined;

const run = joined(async (steps: () => Promise<Renewal>) => {
  const session = sessionInForce();
  const renewal = await steps();
  if (renewal.isWhole) confirmed = session;
  return renewal;
});

/** Makes a member's session a whole login. */
export const completeLogin = () => run(logIn);

/** Has every service know the reader again. Whoever needs that joins the renewal, or the login, that runs. */
export async function renewSession({ anew = false } = {}): Promise<Renewal> {
  if (anew) confirmed = undefined;
  if (!(await hasSession())) return { needsLogin: true };
  const isConfirmed = confirmed === sessionInForce() && getDashboard().profile.id;
  return isConfirmed ? { isWhole: true } : run(goOn);
}
