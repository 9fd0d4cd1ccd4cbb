import { getSessionId } from "../http/sessionId";
import type { UserSubscription } from "../records/subscription";
import { changeDashboard, getDashboard } from "../store/dashboardState";

/** For so long a list may lack what was bought. */
const MAX_LIST_DELAY_MS = 3_600_000;

/** Which list lacks it is told by the session: the next reader has bought nothing. */
let bought: { session: number; list: readonly UserSubscription[] } = { session: 0, list: [] };

const getBoughtSubscriptions = () => (bought.session === getSessionId() ? bought.list : []);

/** The platform takes some seconds until its list holds a new subscription. Until then the order's answer stands for it. */
export const boughtSubscriptions = {
  add(subscription: UserSubscription, at = Date.now()) {
    bought = { session: getSessionId(), list: [...getBoughtSubscriptions(), { ...subscription, boughtAt: at }] };
    this.addTo((getDashboard().GET_USER_SUBSCRIPTIONS_API?.data ?? []) as readonly UserSubscription[]);
  },

  /** From the list that the device has kept. */
  restore(stored: unknown) {
    const list = Array.isArray(stored) ? (stored as readonly UserSubscription[]) : [];
    bought = { session: getSessionId(), list: list.filter(({ boughtAt }) => boughtAt) };
  },

  /** Completes a list in the store, and gives it. */
  addTo(listed: readonly UserSubscription[], now = Date.now()): readonly UserSubscription[] {
    const missing = getBoughtSubscriptions().filter(
      ({ id, boughtAt = 0 }) => now - boughtAt < MAX_LIST_DELAY_MS && !listed.some((other) => other.id === id),
    );
    bought = { session: getSessionId(), list: missing };
    if (!missing.length) return listed;
    const data = [...listed, ...missing];
    changeDashboard((dashboard) => ({
      ...dashboard,
      GET_USER_SUBSCRIPTIONS_API: { ...dashboard.GET_USER_SUBSCRIPTIONS_API, data },
    }));
    return data;
  },
};
