import type { EndpointSlice } from "../store";
import { changeDashboard } from "../store/dashboardState";
import { boughtSubscriptions } from "./boughtSubscriptions";
import { hasSession } from "./credentials";
import { loadSession } from "./session";
import { storedSubscriptions } from "./storedSubscriptions";

/**
 * Who the reader was when the app last ran, until the services have answered: a subscriber starts as one. Tells whether
 * there is a session to go on with; without its cookie nobody is logged in, whatever else the phone still holds.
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
