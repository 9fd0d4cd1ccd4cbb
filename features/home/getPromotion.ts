import type { UserSubscription } from "../../data/records/subscription";

interface AccountStatus {
  /** Known to the member service, and to the profile backend. */
  isLoggedIn: boolean;
  isAXLoggedIn: boolean;
  /** Unknown until the first answer. */
  subscriptions: readonly Pick<UserSubscription, "status">[] | undefined;
}

const isCurrentSubscription = ({ status }: Pick<UserSubscription, "status">) =>
  status === "active" || status === "pending";

/** What the reader's account still lacks. */
export function getPromotion({ isLoggedIn, isAXLoggedIn, subscriptions }: AccountStatus) {
  if (subscriptions?.length) return subscriptions.some(isCurrentSubscription) ? undefined : "expiry";
  if (isLoggedIn !== isAXLoggedIn) return undefined;
  if (!isLoggedIn) return "login";
  return subscriptions && "subscribe";
}
