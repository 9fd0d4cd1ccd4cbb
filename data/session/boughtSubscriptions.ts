import { getSessionId } from "../http/sessionId";
import type { UserSubscription } from "../records/subscription";
import { changeStoreState, getStoreState } from "../store/storeState";

/** Maximum time until the subscription platform lists a new purchase. */
const MAX_LIST_DELAY_MS = 3_600_000;

/** Purchases in the session `sessionId`. Ignored in later sessions, which may belong to another user. */
let purchases: { sessionId: number; list: readonly UserSubscription[] } = { sessionId: 0, list: [] };

const getBoughtSubscriptions = () => (purchases.sessionId === getSessionId() ? purchases.list : []);

/**
 * Keeps new purchases in the user's list of subscriptions. The subscription platform only lists them after some
 * seconds.
 */
export const boughtSubscriptions = {
  add(subscription: UserSubscription, boughtAt = Date.now()) {
    purchases = { sessionId: getSessionId(), list: [...getBoughtSubscriptions(), { ...subscription, boughtAt }] };
    this.addTo((getStoreState().GET_USER_SUBSCRIPTIONS_API?.data ?? []) as readonly UserSubscription[]);
  },

  /** Restores the purchases from the subscriptions that are saved on the device. */
  restore(savedSubscriptions: unknown) {
    const list = Array.isArray(savedSubscriptions) ? (savedSubscriptions as readonly UserSubscription[]) : [];
    purchases = { sessionId: getSessionId(), list: list.filter(({ boughtAt }) => boughtAt) };
  },

  /**
   * Takes the subscriptions that the subscription platform lists, and adds the purchases that are still missing there.
   * Saves the complete list in the store and returns it.
   */
  addTo(listedSubscriptions: readonly UserSubscription[], now = Date.now()): readonly UserSubscription[] {
    const missingPurchases = getBoughtSubscriptions().filter(
      ({ id, boughtAt = 0 }) =>
        now - boughtAt < MAX_LIST_DELAY_MS && !listedSubscriptions.some((subscription) => subscription.id === id),
    );
    purchases = { sessionId: getSessionId(), list: missingPurchases };
    if (!missingPurchases.length) return listedSubscriptions;
    const data = [...listedSubscriptions, ...missingPurchases];
    changeStoreState((storeState) => ({
      ...storeState,
      GET_USER_SUBSCRIPTIONS_API: { ...storeState.GET_USER_SUBSCRIPTIONS_API, data },
    }));
    return data;
  },
};
