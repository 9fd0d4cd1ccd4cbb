import { useEffect, useEffectEvent, useRef } from "react";

import { reportProblem } from "../../data/reportProblem";
import { navigationRef } from "../../data/rootNavigation";
import { getUserStatus, useUserStatus } from "../../data/session/useUserStatus";
import { currentRoute, isPlayerModalOpened } from "../../data/state/globalState";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { getNudgeType, showNudge, isNudgeBlocked } from "./nudges";
import { useHasLoadedSubscriptions } from "./useHasLoadedSubscriptions";

const KEY = "lastTriggerDate";

export const isNewMonth = (last: string | null, now: Date) =>
  last === null || new Date(last).getMonth() !== now.getMonth();

async function showMonthlyNudge() {
  const now = new Date();
  if (!isNewMonth(await deviceStorage.getItem(KEY), now)) return;
  const { isSignedIn, isSubscriber } = getUserStatus();
  const nudgeType = isSignedIn ? getNudgeType(isSubscriber) : undefined;
  await deviceStorage.setItem(KEY, now.toString());
  if (nudgeType) showNudge(nudgeType);
}

/** Before Home is open, a user who isn't logged in may still log in. */
const isHomeOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === "Home") ?? false;

/** Shows a nudge on the first launch of each month, once login and subscriptions are known. */
export function useMonthlyTrigger() {
  const { isSignedIn } = useUserStatus();
  const hasLoadedSubscriptions = useHasLoadedSubscriptions();
  const route = currentRoute.useValue();
  const isPlayerOpen = isPlayerModalOpened.useValue();
  const isDone = useRef(false);
  const isUserKnown = hasLoadedSubscriptions || !isSignedIn;

  const showNudgeWhenReady = useEffectEvent(() => {
    if (isDone.current || !isUserKnown || isNudgeBlocked(route, isPlayerOpen) || !isHomeOpen()) return;
    isDone.current = true;
    showMonthlyNudge().catch(reportProblem);
  });
  useEffect(() => showNudgeWhenReady(), [isUserKnown, route, isPlayerOpen]);
}
