import { isSubscriberOnly } from "../config/features";
import { getSessionId } from "../http/sessionId";
import { getDashboard } from "../store/dashboardState";
import { request } from "../store/request";
import { hasSession } from "./credentials";
import { dedupeInFlight } from "./dedupeInFlight";
import { endSession } from "./endSession";
import { fetchBackendToken, LOGIN_AGAIN_MESSAGE } from "./integrationTokens";
import { isVerified, setAxProfile, setMember, getMember } from "./profiles";
import "./retryUnauthorized";
import { fetchSubscriptionsWithNewToken } from "./subscriptions";
import { upsertAxProfile } from "./upsertAxProfile";

/** How far the services know the reader now. */
export interface RenewalResult {
  /** All of them do. */
  isComplete?: true;
  /** Only a login helps. */
  needsLogin?: boolean;
  /** What the reader should hear of it: in a service's words, or "". */
  message?: string;
}

function requireLogin(message?: string): RenewalResult {
  endSession();
  return { needsLogin: true, message };
}

/** The profile backend's token, and its record of the reader. */
async function logInToBackend(): Promise<RenewalResult> {
  const token = await fetchBackendToken();
  if (token.isCancelled) return { needsLogin: true, message: LOGIN_AGAIN_MESSAGE };
  if (token.failure?.response?.status === 401) return requireLogin(token.failure.message);
  if (token.failure) return { message: token.failure.message };

  const { success, failure } = await upsertAxProfile();
  if (!success) return { message: failure?.message ?? "" };
  setAxProfile(success.data.data ?? {});
  return { isComplete: true };
}

/** With the session that the phone holds. Services that fail end none, nor does an answer that names nobody. */
async function renewStoredSession(): Promise<RenewalResult> {
  const { success, failure } = await request("GET_USER_PROFILE_API");
  const status = failure?.response?.status ?? 0;
  if (status === 401) return requireLogin();
  if (!success) return { needsLogin: status >= 400 && status < 500 && status !== 429 };
  const member = getMember(success.data.data);
  if (!member?.id) return {};
  if (!isVerified(member)) return requireLogin();
  setMember(success.data.data);

  const subscriptionResult = isSubscriberOnly ? await fetchSubscriptionsWithNewToken() : undefined;
  if (subscriptionResult?.needsLogin) return requireLogin(subscriptionResult.message);
  return subscriptionResult && !subscriptionResult.isComplete ? subscriptionResult : logInToBackend();
}

/** After the member service has let the reader in. The plans come first: the story that asked for the login opens. */
async function logIn(): Promise<RenewalResult> {
  const subscriptionResult = await fetchSubscriptionsWithNewToken();
  return subscriptionResult.isComplete ? logInToBackend() : subscriptionResult;
}

/** The session that all services have confirmed since the app started. */
let confirmedSession: number | undefined;

const runRenewal = dedupeInFlight(async (steps: () => Promise<RenewalResult>) => {
  const session = getSessionId();
  const renewal = await steps();
  if (renewal.isComplete) confirmedSession = session;
  return renewal;
});

/** Makes a member's session a whole login. */
export const completeLogin = () => runRenewal(logIn);

/** Has every service know the reader again. Whoever needs that joins the renewal, or the login, that runs. */
export async function renewSession({ force = false } = {}): Promise<RenewalResult> {
  if (force) confirmedSession = undefined;
  if (!(await hasSession())) return { needsLogin: true };
  const isConfirmed = confirmedSession === getSessionId() && getDashboard().profile.id;
  return isConfirmed ? { isComplete: true } : runRenewal(renewStoredSession);
}
