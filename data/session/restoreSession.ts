import type { EndpointSlice } from "../store";
import { changeDashboard } from "../store/dashboardState";
import { boughtSubscriptions } from "./boughtSubscriptions";
import { hasSession } from "./credentials";
import { loadSession } from "./session";
import { storedSubscriptions } from "./storedSubscriptions";

/**
 * Restores the session that is saved on the device, so that subscribers have access before the services have responded.
 * Returns false without a session cookie: then nobody is logged in, whatever else is saved.
 */
export async function restoreSession(): Promise<boolean> {
  if (!(await hasSession())) return false;
  const { profile, axProfile, ...flags } = await loadSession();
  const subscriptions = await storedSubscriptions.load().catch(() => ({}) as EndpointSlice);
  boughtSubscriptions.restore(subscriptions.data);
  changeDashboard((dashboard) => ({
    ...dashboard,
    ...flags,
    profile: { ...dashboard.profile, ...profile },
    axProfile: { ...dashboard.axProfile, ...axProfile },
    GET_USER_SUBSCRIPTIONS_API: { ...dashboard.GET_USER_SUBSCRIPTIONS_API, ...subscriptions },
  }));
  return true;
}
