import { isSubscriberOnly } from "../config/features";
import { getSessionId } from "../http/sessionId";
import { request } from "../store/request";
import { getStoreState } from "../store/storeState";
import { hasSession } from "./credentials";
import { dedupeInFlight } from "./dedupeInFlight";
import { endSession } from "./endSession";
import { fetchBackendToken, LOGIN_AGAIN_MESSAGE } from "./integrationTokens";
import { isVerified, setAxProfile, setMember, getMember } from "./profiles";
import "./retryUnauthorized";
import { fetchSubscriptionsWithNewToken } from "./subscriptions";
import { upsertBackendProfile } from "./upsertBackendProfile";

/** Result of a login or of a session renewal. */
export interface RenewalResult {
  /** All services have accepted the session. */
  isComplete?: true;
  /** The user has to log in again. */
  needsLogin?: boolean;
  /** Error message for the user, or "". */
  message?: string;
}

function endSessionAndRequireLogin(message?: string): RenewalResult {
  endSession();
  return { needsLogin: true, message };
}

/** Fetches the token for the profile backend, then the user's record there. */
async function logInToBackend(): Promise<RenewalResult> {
  const tokenResult = await fetchBackendToken();
  if (tokenResult.isCancelled) return { needsLogin: true, message: LOGIN_AGAIN_MESSAGE };
  if (tokenResult.failure?.response?.status === 401) return endSessionAndRequireLogin(tokenResult.failure.message);
  if (tokenResult.failure) return { message: tokenResult.failure.message };

  const { success, failure } = await upsertBackendProfile();
  if (!success) return { message: failure?.message ?? "" };
  setAxProfile(success.data.data ?? {});
  return { isComplete: true };
}

/**
 * Renews the session that is saved on the device. Ends it after a 401 or if the account isn't verified, but keeps it if
 * a service is unavailable.
 */
async function renewStoredSession(): Promise<RenewalResult> {
  const { success, failure } = await request("GET_USER_PROFILE_API");
  const status = failure?.response?.status ?? 0;
  if (status === 401) return endSessionAndRequireLogin();
  if (!success) return { needsLogin: status >= 400 && status < 500 && status !== 429 };
  const member = getMember(success.data.data);
  if (!member?.id) return {};
  if (!isVerified(member)) return endSessionAndRequireLogin();
  setMember(success.data.data);

  const fetchResult = isSubscriberOnly ? await fetchSubscriptionsWithNewToken() : undefined;
  if (fetchResult?.needsLogin) return endSessionAndRequireLogin(fetchResult.message);
  return fetchResult && !fetchResult.isComplete ? fetchResult : logInToBackend();
}

/** Fetches the subscriptions first, because they unlock the story in which a subscriber has opened the login. */
async function fetchSubscriptionsAndLogInToBackend(): Promise<RenewalResult> {
  const fetchResult = await fetchSubscriptionsWithNewToken();
  return fetchResult.isComplete ? logInToBackend() : fetchResult;
}

/** Id of the session that all services have accepted. */
let acceptedSessionId: number | undefined;

const runRenewal = dedupeInFlight(async (renew: () => Promise<RenewalResult>) => {
  const sessionId = getSessionId();
  const renewal = await renew();
  if (renewal.isComplete) acceptedSessionId = sessionId;
  return renewal;
});

/**
 * Completes a login that the member service has accepted: logs the user in to the subscription platform and the profile
 * backend, too.
 */
export const completeLogin = () => runRenewal(fetchSubscriptionsAndLogInToBackend);

/** Renews the session with all services. Concurrent callers share the pending renewal or login. */
export async function renewSession({ force = false } = {}): Promise<RenewalResult> {
  if (force) acceptedSessionId = undefined;
  if (!(await hasSession())) return { needsLogin: true };
  const canSkipRenewal = acceptedSessionId === getSessionId() && getStoreState().profile.id;
  return canSkipRenewal ? { isComplete: true } : runRenewal(renewStoredSession);
}
