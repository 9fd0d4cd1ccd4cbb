// For callers outside the app: no screen uses it. The app has `askPlans`.

import { ACCESS_TYPE_KEY_ID } from "../../data/config/settings";
import type { SubscriptionGroup } from "../../data/records/subscription";
import { useAnswer } from "../../data/store/useAnswer";

const none: readonly SubscriptionGroup[] = [];

/** What the subscription platform sells, and at which price. With the type "list" it is fetched at once. */
export function useSubscriptionGroupsHook({ type }: { type?: "list" } = {}) {
  const { answer, load, isRefresh } = useAnswer("GET_SUBSCRIPTION_GROUPS_API", {
    empty: none,
    isAsked: type === "list",
    ask: () => ({ request: { query: { key: ACCESS_TYPE_KEY_ID } } }),
  });
  return { isRefresh, subscriptionGroups: answer, getSubscriptionGroups: load };
}
