import type { UserSubscription } from "../../data/records/subscription";

interface AccountStatus {
  /** Logged in at the member service; `isAXLoggedIn` is the same for the profile backend. */
  isLoggedIn: boolean;
  isAXLoggedIn: boolean;
  /** Undefined until the first response. */
  subscriptions: readonly Pick<UserSubscription, "status">[] | undefined;
}

const isCurrentSubscription = ({ status }: Pick<UserSubscription, "status">) =>
  status === "active" || status === "pending";

/** Returns the next step for the user's account, if there is one. */
export function getPromotion({ isLoggedIn, isAXLoggedIn, subscriptions }: AccountStatus) {
  if (subscriptions?.length) return subscriptions.some(isCurrentSubscription) ? undefined : "expiry";
  if (isLoggedIn !== isAXLoggedIn) return undefined;
  if (!isLoggedIn) return "login";
  return subscriptions && "subscribe";
}
