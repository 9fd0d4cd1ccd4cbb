import { useOnline } from "../../data/state/useOnline";
import { CommonActions, StackActions, useNavigation } from "@react-navigation/native";
import { hideAsync } from "expo-splash-screen";
import { useEffect, useEffectEvent, useRef } from "react";

import { isSubscriberOnly, subscriberOnlyMessage } from "../../data/config/features";
import { SESSION_WAIT, SPLASH_WAIT } from "../../data/config/limits";
import {
  useAmbrixUserProfileHook,
  useBridgeKeeperAccessTokenHook,
  useLogoutHook,
  useUserSubscriptionsHook,
} from "../../data/hooksIndex";
import { isVerified, keepMember, memberOf } from "../../data/session/profiles";
import { authStorage } from "../../data/storage/authStorage";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useDashboardHoc } from "../../data/store";
import { openedAt } from "../../platform/device/openedAt";
import { useToastHook } from "../../theme/shell/useToastHook";
import { firstScreens } from "./firstScreens";
import { restoreSession } from "./restoreSession";

/** Android may open the screens anew in a process that it has kept. */
let isFirstWait = true;

/** Decides where the reader starts: with the session they had, with the login, or with the welcome. */
export function useStart() {
  const { dispatch } = useNavigation();
  const { actions } = useDashboardHoc();
  const { errorToast } = useToastHook();
  const isOnline = useOnline();
  const { onClearUserData } = useLogoutHook();

  /** Once the reader is on the way, late answers still change the records, but no longer the screen. */
  const hasLeft = useRef(false);
  const mayLeave = () => {
    const isFirst = !hasLeft.current;
    hasLeft.current = true;
    return isFirst;
  };

  const goHome = async () => {
    if (mayLeave()) dispatch(CommonActions.reset(await firstScreens()));
  };
  const goAuth = async () => {
    if (!mayLeave()) return;
    const isOnBoarded = await authStorage.getOnBoardingScreenStatus().catch(() => null);
    dispatch(StackActions.replace(isOnBoarded ? "Auth" : "OnBoardingScreen"));
  };
  /** The services didn't answer as hoped, but nobody has ended the session either. */
  const goHomeAsBefore = async () => {
    if (hasLeft.current) return;
    await restoreSession().catch(() => undefined);
    await goHome();
  };
  const endSession = () => {
    onClearUserData();
    return goAuth();
  };

  const profileBackend = useAmbrixUserProfileHook({
    onCreateAccountSuccess: goHome,
    onCreateAccountError({ message }) {
      errorToast(message || "Something went wrong");
      void goHomeAsBefore();
    },
  });
  const { ambrix } = useBridgeKeeperAccessTokenHook({
    onCreateAXTokenSuccess: profileBackend.onCreateOrUpdateAXUser,
    onCreateAXTokenError({ message, response }) {
      errorToast(message || "Something went wrong");
      void (response?.status === 401 ? endSession() : goHomeAsBefore());
    },
  });
  const { getUserSubscription } = useUserSubscriptionsHook({
    onActiveSubscriptionSuccess: ambrix.onCreateAXAccessToken,
    onActiveSubscriptionError() {
      errorToast(subscriberOnlyMessage);
      void endSession();
    },
  });
  const { accessType } = useBridgeKeeperAccessTokenHook({
    onCreateAccessTokenSuccess: getUserSubscription,
    onCreateAccessTokenError: goHomeAsBefore,
  });

  const checkSession = () =>
    actions.GET_USER_PROFILE_API_CALL({
      callback: {
        successCallback({ data }) {
          keepMember(data.data);
          if (!isVerified(memberOf(data.data))) return void endSession();
          void (isSubscriberOnly ? accessType.onCreateAccessTypeToken() : ambrix.onCreateAXAccessToken());
        },
        errorCallback({ response, isNetworkError }) {
          if (response?.status === 401) return void endSession();
          const isRefused = !isNetworkError && response && response.status < 500;
          void (isRefused ? goAuth() : goHomeAsBefore());
        },
      },
    });

  const start = useEffectEvent(async () => {
    if (!isOnline) {
      await restoreSession().catch(() => undefined);
      void hideAsync();
      const mayRead = !isSubscriberOnly || (await deviceStorage.getItem("isSubscribbedUser"));
      return mayRead ? goHome() : goAuth();
    }
    void hideAsync();
    if (await authStorage.getCookie().catch(() => null)) return checkSession();
    return (await authStorage.getAuthSkipStatus().catch(() => null)) ? goHome() : goAuth();
  });

  const goOn = useEffectEvent(goHomeAsBefore);

  useEffect(() => {
    // What the app needed to get here is part of the wait; a change of the connection begins a new one.
    const gone = isFirstWait ? Date.now() - openedAt : 0;
    isFirstWait = false;
    const wait = Math.max(0, SPLASH_WAIT - gone);
    const timers = [setTimeout(start, wait), setTimeout(goOn, wait + SESSION_WAIT)];
    return () => timers.forEach(clearTimeout);
  }, [isOnline]);
}
