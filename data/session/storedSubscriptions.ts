import { deviceStorage } from "../storage/deviceStorage";
import type { EndpointSlice } from "../store";
import { getDashboard } from "../store/tree";
import { withoutNulls } from "../utilities/withoutNulls";

const KEY = "userSubscription";

/** The reader's subscriptions as the store last had them, for the next start. */
export const storedSubscriptions = {
  async get(): Promise<EndpointSlice> {
    const copy = await deviceStorage.getItem(KEY);
    return copy ? { ...withoutNulls(JSON.parse(copy)), loader: false } : {};
  },
  keep: () => deviceStorage.setItem(KEY, JSON.stringify(getDashboard().GET_USER_SUBSCRIPTIONS_API)),
  clear: () => deviceStorage.removeItem(KEY),
};
