import { DASHBOARD_REDUCER, useQuery } from "../store";
import type { Dashboard } from "../store/dashboard";
import { getDashboard } from "../store/dashboardState";

const toUserStatus = ({
  isLoggedIn,
  isAXLoggedIn,
  isSubscribbedUser,
}: Pick<Dashboard, "isLoggedIn" | "isAXLoggedIn" | "isSubscribbedUser">) => ({
  /** Known to the member service and to the profile backend: nothing that needs a login fails for the lack of one. */
  isSignedIn: isLoggedIn && isAXLoggedIn,
  isSubscriber: isSubscribbedUser,
});

/** Who reads. */
export const useUserStatus = () =>
  toUserStatus(useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn", "isAXLoggedIn", "isSubscribbedUser"] }));

/** The same for code outside components. */
export const getUserStatus = () => toUserStatus(getDashboard());
