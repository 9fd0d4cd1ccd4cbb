import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";

/** Somebody is logged in, and has said what they hold. */
export function useHasLoadedSubscriptions() {
  const { isSignedIn } = useUserStatus();
  const { loader, initialState } = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_SUBSCRIPTIONS_API" });
  return isSignedIn && !loader && initialState === false;
}
