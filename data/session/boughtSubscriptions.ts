import { getSessionId } from "../http/sessionId";
import type { UserSubscription } from "../records/subscription";
import { changeDashboard, getDashboard } from "../store/dashboardState";

/** Time after a purchase during which the platform's list may still lack it. */
const MAX_LIST_DELAY_MS = 3_600_000;

/** Valid for one session: the next user must not get these purchases. */
let purchases: { session: number; list: readonly UserSubscription[] } = { session: 0, list: [] };

const getBoughtSubscriptions = () => (purchases.session === getSessionId() ? purchases.list : []);

/** New purchases, which the platform's list of subscriptions contains only after some seconds. */
export const boughtSubscriptions = {
  add(subscription: UserSubscription, boughtAt = Date.now()) {
    purchases = { session: getSessionId(), list: [...getBoughtSubscriptions(), { ...subscription, boughtAt }] };
    this.addTo((getDashboard().GET_USER_SUBSCRIPTIONS_API?.data ?? []) as readonly UserSubscription[]);
  },

  /** Restores the purchases from the subscriptions that are saved on the device. */
  restore(stored: unknown) {
    const list = Array.isArray(stored) ? (stored as readonly UserSubscription[]) : [];
    purchases = { session: getSessionId(), list: list.filter(({ boughtAt }) => boughtAt) };
  },

  /** Returns the platform's list with the missing purchases, and updates the store. */
  addTo(platformList: readonly UserSubscription[], now = Date.now()): readonly UserSubscription[] {
    const missingPurchases = getBoughtSubscriptions().filter(
      ({ id, boughtAt = 0 }) =>
        now - boughtAt < MAX_LIST_DELAY_MS && !platformList.some((subscription) => subscription.id === id),
    );
    purchases = { session: getSessionId(), list: missingPurchases };
    if (!missingPurchases.length) return platformList;
    const data = [...platformList, ...missingPurchases];
    changeDashboard((dashboard) => ({
      ...dashboard,
      GET_USER_SUBSCRIPTIONS_API: { ...dashboard.GET_USER_SUBSCRIPTIONS_API, data },
    }));
    return data;
  },
};
