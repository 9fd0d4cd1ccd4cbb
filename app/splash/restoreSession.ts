import { storedSession } from "../../data/session/session";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { changeDashboard } from "../../data/store/tree";

async function storedSubscriptions() {
  const copy = await deviceStorage.getItem("userSubscription");
  return copy ? { ...JSON.parse(copy), loader: false } : {};
}

/** Who the reader was, for a start that can't ask. What can't be read leaves the store as it was. */
export async function restoreSession() {
  const { profile, axProfile, isSubscribbedUser = false } = await storedSession();
  const subscriptions = await storedSubscriptions().catch(() => ({}));
  changeDashboard((dashboard) => ({
    ...dashboard,
    isSubscribbedUser,
    profile: { ...dashboard.profile, ...profile },
    axProfile: { ...dashboard.axProfile, ...axProfile },
    GET_USER_SUBSCRIPTIONS_API: { ...dashboard.GET_USER_SUBSCRIPTIONS_API, ...subscriptions },
  }));
}
