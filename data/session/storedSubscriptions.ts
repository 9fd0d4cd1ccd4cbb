import { deviceStorage } from "../storage/deviceStorage";
import type { EndpointSlice } from "../store";
import { getStoreState } from "../store/storeState";
import { withoutNulls } from "../utilities/withoutNulls";

const SUBSCRIPTIONS_KEY = "userSubscription";

/** The user's subscriptions, saved on the device for the next launch. */
export const storedSubscriptions = {
  async load(): Promise<EndpointSlice> {
    const json = await deviceStorage.getItem(SUBSCRIPTIONS_KEY);
    return json ? { ...withoutNulls(JSON.parse(json)), loader: false } : {};
  },
  save: () => deviceStorage.setItem(SUBSCRIPTIONS_KEY, JSON.stringify(getStoreState().GET_USER_SUBSCRIPTIONS_API)),
  clear: () => deviceStorage.removeItem(SUBSCRIPTIONS_KEY),
};
