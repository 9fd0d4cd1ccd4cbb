import { CommonActions, StackActions, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { isSubscriberOnly } from "../../data/config/features";
import { SESSION_WAIT, SPLASH_WAIT } from "../../data/config/limits";
import { renewSession, type Renewal } from "../../data/session/renewSession";
import { restoreSession } from "../../data/session/restoreSession";
import { useOnline } from "../../data/state/useOnline";
import { authStorage } from "../../data/storage/authStorage";
import { getDashboard } from "../../data/store/tree";
import { openedAt } from "../../platform/device/openedAt";
import { useToastHook } from "../../theme/shell/useToastHook";
import { firstScreens } from "./firstScreens";

/** Android may open the screens anew in a process that it has kept. */
let isFirstWait = true;

/** With the session that the phone remembers, and what the services say of it. */
async function settleReader(isOnline: boolean): Promise<Renewal> {
  const isGoingOn = await restoreSession().catch(() => false);
  if (!isOnline) return { needsLogin: isSubscriberOnly && !getDashboard().isSubscribbedUser };
  if (isGoingOn) return renewSession({ anew: true });
  return { needsLogin: !(await authStorage.getAuthSkipStatus().catch(() => null)) };
}

/** Decides where the reader starts: on the front page, with the login, or with the welcome. */
export function useStart() {
  const { dispatch } = useNavigation();
  const { errorToast } = useToastHook();
  const isOnline = useOnline();

  const goHome = async () => dispatch(CommonActions.reset(await firstScreens()));
  const goAuth = async () => {
    const isOnBoarded = await authStorage.getOnBoardingScreenStatus().catch(() => null);
    dispatch(StackActions.replace(isOnBoarded ? "Auth" : "OnBoardingScreen"));
  };
  const leave = useEffectEvent(({ needsLogin, message }: Renewal) => {
    if (message !== undefined) errorToast(message || "Something went wrong");
    void (needsLogin ? goAuth() : goHome());
  });

  useEffect(() => {
    // What the app needed to get here is part of the wait; a change of the connection begins a new one.
    const gone = isFirstWait ? performance.now() - openedAt : 0;
    isFirstWait = false;
    const wait = Math.max(0, SPLASH_WAIT - gone);

    /** Once the reader is on the way, a late answer still changes the records, but no longer the screen. */
    let isWaiting = true;
    const settled = settleReader(isOnline);
    const go = (renewal: Renewal) => {
      if (isWaiting) leave(renewal);
      isWaiting = false;
    };
    const end = async () => go(await settled);
    const timers = [setTimeout(end, wait), setTimeout(go, wait + SESSION_WAIT, {})];
    return () => {
      isWaiting = false;
      timers.forEach(clearTimeout);
    };
  }, [isOnline]);
}
