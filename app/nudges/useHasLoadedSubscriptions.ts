import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";

/** True once the logged-in user's subscriptions are in the store. */
export function useHasLoadedSubscriptions() {
  const { isSignedIn } = useUserStatus();
  const { loader, initialState } = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_SUBSCRIPTIONS_API" });
  return isSignedIn && !loader && initialState === false;
}
