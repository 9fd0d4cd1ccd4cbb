import { useReader } from "../../data/session/useReader";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { useBridgeKeeperAccessTokenHook, useUserProfileHook, useUserSubscriptionsHook } from "../../data/hooksIndex";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { connectivity } from "../../platform/network/connectivity";

/** With every start and every login the reader's records are asked for anew; a start offline leads to what is saved. */
export function useHomeTabs() {
  const { navigate } = useNavigation();
  const { isLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn"] });
  const { isSignedIn } = useReader();
  const { getUserProfile } = useUserProfileHook();
  const { getUserSubscription } = useUserSubscriptionsHook();
  const { accessType } = useBridgeKeeperAccessTokenHook({ onCreateAccessTokenSuccess: getUserSubscription });

  const refreshProfile = useEffectEvent(() => void getUserProfile());
  const refreshSubscriptions = useEffectEvent(() => void accessType.onCreateAccessTypeToken());
  const showSaved = useEffectEvent(() => navigate("Saved"));

  useEffect(() => {
    if (isLoggedIn) refreshProfile();
  }, [isLoggedIn]);
  useEffect(() => {
    if (isSignedIn) refreshSubscriptions();
  }, [isSignedIn]);
  useEffect(() => {
    if (!connectivity.isOnline()) showSaved();
  }, []);
}
