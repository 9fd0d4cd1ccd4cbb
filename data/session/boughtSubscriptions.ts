import { sessionInForce } from "../http/sessionInForce";
import type { UserSubscription } from "../records/subscription";
import { changeDashboard, getDashboard } from "../store/tree";

/** For so long a list may lack what was bought. */
const SETTLING = 3_600_000;

/** Which list lacks it is told by the session: the next reader has bought nothing. */
let bought: { session: number; list: readonly UserSubscription[] } = { session: 0, list: [] };

const boughtNow = () => (bought.session === sessionInForce() ? bought.list : []);

/** The platform takes some seconds until its list holds a new subscription. Until then the order's answer stands for it. */
export const boughtSubscriptions = {
  add(subscription: UserSubscription, at = Date.now()) {
    bought = { session: sessionInForce(), list: [...boughtNow(), { ...subscription, boughtAt: at }] };
    this.addTo((getDashboard().GET_USER_SUBSCRIPTIONS_API?.data ?? []) as readonly UserSubscription[]);
  },

  /** From the list that the device has kept. */
  restore(kept: unknown) {
    const list = Array.isArray(kept) ? (kept as readonly UserSubscription[]) : [];
    bought = { session: sessionInForce(), list: list.filter(({ boughtAt }) => boughtAt) };
  },

  /** Completes a list in the store, and gives it. */
  addTo(listed: readonly UserSubscription[], now = Date.now()): readonly UserSubscription[] {
    const missing = boughtNow().filter(
      ({ id, boughtAt = 0 }) => now - boughtAt < SETTLING && !listed.some((other) => other.id === id),
    );
    bought = { session: sessionInForce(), list: missing };
    if (!missing.length) return listed;
    const data = [...listed, ...missing];
    changeDashboard((dashboard) => ({
      ...dashboard,
      GET_USER_SUBSCRIPTIONS_API: { ...dashboard.GET_USER_SUBSCRIPTIONS_API, data },
    }));
    return data;
  },
};
