import type { UserSubscription } from "../../data/records/subscription";

interface AccountStatus {
  /** True if the user is logged in to the member service. */
  isLoggedIn: boolean;
  /** True if the user is logged in to AX, the profile backend. */
  isAXLoggedIn: boolean;
  /** Undefined until the first response. */
  subscriptions: readonly Pick<UserSubscription, "active" | "status">[] | undefined;
}

/** A cancelled subscription is also current until its end. */
const isCurrentSubscription = ({ active, status }: Pick<UserSubscription, "active" | "status">) =>
  active || status === "active" || status === "pending";

/** Returns the promotion that fits the user's account, or undefined if none does. */
export function getPromotion({ isLoggedIn, isAXLoggedIn, subscriptions }: AccountStatus) {
  if (subscriptions?.length) return subscriptions.some(isCurrentSubscription) ? undefined : "expiry";
  if (isLoggedIn !== isAXLoggedIn) return undefined;
  if (!isLoggedIn) return "login";
  return subscriptions && "subscribe";
}
