import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { renewSession } from "../../data/session/renewSession";
import { fetchSubscriptionsWithNewToken } from "../../data/session/subscriptions";
import { useUserStatus } from "../../data/session/useUserStatus";
import { useOnline } from "../../data/state/useOnline";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useInForeground } from "../../platform/device/useInForeground";
import { connectivity } from "../../platform/network/connectivity";

/**
 * Renews the session and the subscriptions after a launch or login. Opens the saved stories if the app starts offline.
 */
export function useHomeTabsEffects() {
  const { navigate } = useNavigation();
  const { isLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn"] });
  const { isSignedIn } = useUserStatus();
  const isOnline = useOnline();
  const isInForeground = useInForeground();
  const openSavedStories = useEffectEvent(() => navigate("Saved"));

  // The first effect can't wait for `isSignedIn`: it may stay false until `renewSession` has also logged the user in to
  // the profile backend. If a service has failed, the app tries again when the user returns.
  useEffect(() => {
    if (isLoggedIn && isOnline && isInForeground) void renewSession();
  }, [isLoggedIn, isOnline, isInForeground]);
  useEffect(() => {
    if (isSignedIn && isOnline) void fetchSubscriptionsWithNewToken();
  }, [isSignedIn, isOnline]);
  useEffect(() => {
    if (!connectivity.isOnline()) openSavedStories();
  }, []);
}
