import { DASHBOARD_REDUCER, useQuery } from "../store";
import type { Dashboard } from "../store/dashboard";
import { getStoreState } from "../store/storeState";

const toUserStatus = ({
  isLoggedIn,
  isAXLoggedIn,
  isSubscribbedUser,
}: Pick<Dashboard, "isLoggedIn" | "isAXLoggedIn" | "isSubscribbedUser">) => ({
  /** Logged in to the member service and to the profile backend. Features that need a login use both. */
  isSignedIn: isLoggedIn && isAXLoggedIn,
  isSubscriber: isSubscribbedUser,
});

export const useUserStatus = () =>
  toUserStatus(useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn", "isAXLoggedIn", "isSubscribbedUser"] }));

/** Returns whether the user is signed in and subscribed. Components use `useUserStatus` instead. */
export const getUserStatus = () => toUserStatus(getStoreState());
