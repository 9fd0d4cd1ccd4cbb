import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { useBridgeKeeperAccessTokenHook, useUserProfileHook, useUserSubscriptionsHook } from "../../data/hooksIndex";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { connectivity } from "../../platform/network/connectivity";

/** With every start and every login the reader's records are asked for anew; a start offline leads to what is saved. */
export function useHomeTabs() {
  const { navigate } = useNavigation();
  const { isLoggedIn, isAXLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn", "isAXLoggedIn"] });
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
    if (isLoggedIn && isAXLoggedIn) refreshSubscriptions();
  }, [isLoggedIn, isAXLoggedIn]);
  useEffect(() => {
    if (!connectivity.isOnline()) showSaved();
  }, []);
}
