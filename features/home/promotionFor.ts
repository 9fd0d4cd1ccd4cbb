import type { UserSubscription } from "../../data/records/subscription";

interface Reader {
  /** Known to the member service, and to the profile backend. */
  isLoggedIn: boolean;
  isAXLoggedIn: boolean;
  /** Unknown until the first answer. */
  subscriptions: readonly Pick<UserSubscription, "status">[] | undefined;
}

const runs = ({ status }: Pick<UserSubscription, "status">) => status === "active" || status === "pending";

/** What the reader's account still lacks. */
export function promotionFor({ isLoggedIn, isAXLoggedIn, subscriptions }: Reader) {
  if (subscriptions?.length) return subscriptions.some(runs) ? undefined : "expiry";
  if (isLoggedIn !== isAXLoggedIn) return undefined;
  if (!isLoggedIn) return "login";
  return subscriptions && "subscribe";
}
