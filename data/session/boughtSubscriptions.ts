import { getSessionId } from "../http/sessionId";
import type { UserSubscription } from "../records/subscription";
import { changeStoreState, getStoreState } from "../store/storeState";

/** Maximum time until the subscription platform lists a new purchase. */
const MAX_LISTING_DELAY_MS = 3_600_000;

/** Purchases in the session `sessionId`. Ignored in later sessions, which may belong to another user. */
let purchaseCache: { sessionId: number; purchases: readonly UserSubscription[] } = { sessionId: 0, purchases: [] };

const getBoughtSubscriptions = () => (purchaseCache.sessionId === getSessionId() ? purchaseCache.purchases : []);

/**
 * Keeps new purchases in the user's list of subscriptions. The subscription platform only lists them after some
 * seconds.
 */
export const boughtSubscriptions = {
  add(subscription: UserSubscription, boughtAt = Date.now()) {
    purchaseCache = {
      sessionId: getSessionId(),
      purchases: [...getBoughtSubscriptions(), { ...subscription, boughtAt }],
    };
    const subscriptions = (getStoreState().GET_USER_SUBSCRIPTIONS_API?.data ?? []) as readonly UserSubscription[];
    // Leave out earlier purchases, because the platform may not list them yet. `addTo` adds them again.
    this.addTo(subscriptions.filter((listed) => !listed.boughtAt));
  },

  /** Restores the purchases from the subscriptions that are saved on the device. */
  restore(savedSubscriptions: unknown) {
    const list = Array.isArray(savedSubscriptions) ? (savedSubscriptions as readonly UserSubscription[]) : [];
    purchaseCache = { sessionId: getSessionId(), purchases: list.filter(({ boughtAt }) => boughtAt) };
  },

  /**
   * Takes the subscriptions that the subscription platform lists, and adds the purchases that are still missing there.
   * Returns the complete list. If purchases were missing, also saves this list in the store.
   */
  addTo(listedSubscriptions: readonly UserSubscription[], now = Date.now()): readonly UserSubscription[] {
    const missingPurchases = getBoughtSubscriptions().filter(
      ({ id, boughtAt = 0 }) =>
        now - boughtAt < MAX_LISTING_DELAY_MS && !listedSubscriptions.some((subscription) => subscription.id === id),
    );
    purchaseCache = { sessionId: getSessionId(), purchases: missingPurchases };
    if (!missingPurchases.length) return listedSubscriptions;
    const data = [...listedSubscriptions, ...missingPurchases];
    changeStoreState((storeState) => ({
      ...storeState,
      GET_USER_SUBSCRIPTIONS_API: { ...storeState.GET_USER_SUBSCRIPTIONS_API, data },
    }));
    return data;
  },
};
