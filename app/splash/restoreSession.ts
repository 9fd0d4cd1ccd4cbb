import { storedSession } from "../../data/session/session";
import { changeDashboard } from "../../data/store/tree";
import { storedSubscriptions } from "../../features/subscription/storedSubscriptions";

/** Who the reader was, for a start that can't ask. What can't be read leaves the store as it was. */
export async function restoreSession() {
  const { profile, axProfile, isSubscribbedUser = false } = await storedSession();
  const subscriptions = await storedSubscriptions.get().catch(() => ({}));
  changeDashboard((dashboard) => ({
    ...dashboard,
    isSubscribbedUser,
    profile: { ...dashboard.profile, ...profile },
    axProfile: { ...dashboard.axProfile, ...axProfile },
    GET_USER_SUBSCRIPTIONS_API: { ...dashboard.GET_USER_SUBSCRIPTIONS_API, ...subscriptions },
  }));
}
