import { CommonActions, StackActions, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { isSubscriberOnly } from "../../data/config/features";
import { SESSION_WAIT_MS, SPLASH_WAIT_MS } from "../../data/config/limits";
import { renewSession, type RenewalResult } from "../../data/session/renewSession";
import { restoreSession } from "../../data/session/restoreSession";
import { errorToast } from "../../data/state/toasts";
import { useOnline } from "../../data/state/useOnline";
import { authStorage } from "../../data/storage/authStorage";
import { getStoreState } from "../../data/store/storeState";
import { appStartTime } from "../../platform/device/appStartTime";
import { getInitialNavigationState } from "./getInitialNavigationState";

/** False if Android has mounted the app again in the same JS process. */
let isFirstMount = true;

/** Restores the session that is saved on the device. If the device is online, also renews it with the services. */
async function restoreUser(isOnline: boolean): Promise<RenewalResult> {
  const hasStoredSession = await restoreSession().catch(() => false);
  if (!isOnline) return { needsLogin: isSubscriberOnly && !getStoreState().isSubscribbedUser };
  if (hasStoredSession) return renewSession({ force: true });
  return { needsLogin: !(await authStorage.getAuthSkipStatus().catch(() => null)) };
}

/** Leaves the splash screen for Home, the login or the onboarding. */
export function useInitialNavigation() {
  const { dispatch } = useNavigation();
  const isOnline = useOnline();

  const openHome = async () => dispatch(CommonActions.reset(await getInitialNavigationState()));
  const openLoginOrOnboarding = async () => {
    const isOnBoarded = await authStorage.getOnBoardingScreenStatus().catch(() => null);
    dispatch(StackActions.replace(isOnBoarded ? "Auth" : "OnBoardingScreen"));
  };
  const leaveSplash = useEffectEvent(({ needsLogin, message }: RenewalResult) => {
    if (message !== undefined) errorToast(message || "Something went wrong");
    void (needsLogin ? openLoginOrOnboarding() : openHome());
  });

  useEffect(() => {
    // The splash delay includes the time since the app was launched. If the connection changes, the delay starts again.
    const elapsedMs = isFirstMount ? performance.now() - appStartTime : 0;
    isFirstMount = false;
    const delayMs = Math.max(0, SPLASH_WAIT_MS - elapsedMs);

    /**
     * False once the app has left the splash screen or the connection has changed. A late response then still updates
     * the store, but doesn't navigate.
     */
    let canNavigate = true;
    const sessionRenewal = restoreUser(isOnline);
    const leaveSplashOnce = (renewalResult: RenewalResult) => {
      if (canNavigate) leaveSplash(renewalResult);
      canNavigate = false;
    };
    const leaveSplashAfterSessionRenewal = async () => leaveSplashOnce(await sessionRenewal);
    const timers = [
      setTimeout(leaveSplashAfterSessionRenewal, delayMs),
      setTimeout(leaveSplashOnce, delayMs + SESSION_WAIT_MS, {}),
    ];
    return () => {
      canNavigate = false;
      timers.forEach(clearTimeout);
    };
  }, [isOnline]);
}
