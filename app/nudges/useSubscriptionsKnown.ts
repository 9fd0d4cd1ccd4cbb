import { useReader } from "../../data/session/useReader";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";

/** Somebody is logged in, and has said what they hold. */
export function useSubscriptionsKnown() {
  const { isSignedIn } = useReader();
  const { loader, initialState } = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_SUBSCRIPTIONS_API" });
  return isSignedIn && !loader && initialState === false;
}
