import { useEffect, useEffectEvent, useRef } from "react";

import { reportProblem } from "../../data/reportProblem";
import { navigationRef } from "../../data/rootNavigation";
import { getUserStatus, useUserStatus } from "../../data/session/useUserStatus";
import { currentRoute } from "../../data/state/globalState";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useIsNudgeBlocked } from "./isNudgeBlocked";
import { getNudgeType, showNudge } from "./nudges";
import { useHasLoadedSubscriptions } from "./useHasLoadedSubscriptions";

/** Storage key for the date when the monthly nudge was last due, even if no nudge was shown. */
const LAST_TRIGGER_DATE_KEY = "lastTriggerDate";

export const isNewMonth = (lastTriggerDate: string | null, now: Date) =>
  lastTriggerDate === null || new Date(lastTriggerDate).getMonth() !== now.getMonth();

async function showMonthlyNudge() {
  const now = new Date();
  if (!isNewMonth(await deviceStorage.getItem(LAST_TRIGGER_DATE_KEY), now)) return;
  const { isSignedIn, isSubscriber } = getUserStatus();
  const nudgeType = isSignedIn ? getNudgeType(isSubscriber) : undefined;
  await deviceStorage.setItem(LAST_TRIGGER_DATE_KEY, now.toString());
  if (nudgeType) showNudge(nudgeType);
}

/** The nudge waits until the app has opened Home, because a login before that may change which nudge to show. */
const isHomeInStack = () => navigationRef.getRootState()?.routes.some(({ name }) => name === "Home") ?? false;

/** On the first launch of each month, shows logged-in users a nudge, which is a sheet that suggests a subscription. */
export function useMonthlyTrigger() {
  const { isSignedIn } = useUserStatus();
  const hasLoadedSubscriptions = useHasLoadedSubscriptions();
  const route = currentRoute.useValue();
  const isBlocked = useIsNudgeBlocked();
  /** The app checks only once per launch whether this month's nudge is due. */
  const hasCheckedIfNudgeIsDue = useRef(false);
  const isUserStatusKnown = hasLoadedSubscriptions || !isSignedIn;

  const showNudgeWhenReady = useEffectEvent(() => {
    if (hasCheckedIfNudgeIsDue.current || !isUserStatusKnown || isBlocked || !isHomeInStack()) return;
    hasCheckedIfNudgeIsDue.current = true;
    showMonthlyNudge().catch(reportProblem);
  });
  useEffect(() => showNudgeWhenReady(), [isUserStatusKnown, route, isBlocked]);
}
