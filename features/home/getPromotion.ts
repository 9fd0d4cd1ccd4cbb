import type { UserSubscription } from "../../data/records/subscription";

interface AccountStatus {
  /** True if the user is logged in to the member service. */
  isLoggedIn: boolean;
  /** True if the user is logged in to AX, the profile backend. */
  isAXLoggedIn: boolean;
  /** Undefined until the first response. */
  subscriptions: readonly Pick<UserSubscription, "status">[] | undefined;
}

const isCurrentSubscription = ({ status }: Pick<UserSubscription, "status">) =>
  status === "active" || status === "pending";

/** Returns the promotion that fits the user's account, or undefined if none does. */
export function getPromotion({ isLoggedIn, isAXLoggedIn, subscriptions }: AccountStatus) {
  if (subscriptions?.length) return subscriptions.some(isCurrentSubscription) ? undefined : "expiry";
  if (isLoggedIn !== isAXLoggedIn) return undefined;
  if (!isLoggedIn) return "login";
  return subscriptions && "subscribe";
}
