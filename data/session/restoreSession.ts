import type { EndpointSlice } from "../store";
import { changeStoreState } from "../store/storeState";
import { boughtSubscriptions } from "./boughtSubscriptions";
import { hasSession } from "./credentials";
import { loadSession } from "./session";
import { storedSubscriptions } from "./storedSubscriptions";

/**
 * Restores the session that is saved on the device, so that subscribers have access before the services have responded.
 * Returns false if there is no session cookie: the user is then logged out, even if other data of the session is still
 * saved.
 */
export async function restoreSession(): Promise<boolean> {
  if (!(await hasSession())) return false;
  const { profile, axProfile, ...flags } = await loadSession();
  const subscriptionsSlice = await storedSubscriptions.load().catch(() => ({}) as EndpointSlice);
  boughtSubscriptions.restore(subscriptionsSlice.data);
  changeStoreState((storeState) => ({
    ...storeState,
    ...flags,
    profile: { ...storeState.profile, ...profile },
    axProfile: { ...storeState.axProfile, ...axProfile },
    GET_USER_SUBSCRIPTIONS_API: { ...storeState.GET_USER_SUBSCRIPTIONS_API, ...subscriptionsSlice },
  }));
  return true;
}
