import { useEffect, useState } from "react";

import { reportProblem } from "../../data/reportProblem";
import { getUserStatus, useUserStatus } from "../../data/session/useUserStatus";
import { showNudgeModal } from "../../data/state/globalState";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { ON_UNMOUNT } from "../../data/store";
import { actions } from "../../data/store/actions";
import { request } from "../../data/store/request";
import { platformName } from "../../platform/device/platformName";
import { findDueNudge, parseCountsAtLastNudge } from "./findDueNudge";
import { isNudgeBlocked } from "./isNudgeBlocked";
import { getNudgeType, showNudge } from "./nudges";
import { useHasLoadedSubscriptions } from "./useHasLoadedSubscriptions";

const NUDGE_DELAY_MS = 60_000;

async function checkReadingSummary() {
  const { success } = await request("GET_USER_SUMMARY_POLLING_API", { dontUpdateReducer: true });
  if (!success || isNudgeBlocked() || showNudgeModal.get().message?.event_type) return;
  const { isSubscriber } = getUserStatus();
  const { countsAtLastNudge, shouldSaveCounts, nudgeTriggeredByStories, nudgeType } = findDueNudge({
    summary: success.data.data ?? {},
    countsAtLastNudge: parseCountsAtLastNudge(await deviceStorage.getItem("user_summary")),
    nudgeType: getNudgeType(isSubscriber),
    isIos: platformName === "ios",
  });
  if (shouldSaveCounts) await deviceStorage.setItem("user_summary", JSON.stringify(countsAtLastNudge));
  if (nudgeTriggeredByStories)
    await deviceStorage.setItem(isSubscriber ? "giftNudgeLastTime" : "subNudgeLastTime", `${new Date().getMonth()}`);
  if (nudgeType) showNudge(nudgeType);
}

/** Shows a nudge one minute after a launch or login, if the user has read or played enough since the last one. */
export function useReadingNudge() {
  const { isSignedIn } = useUserStatus();
  const hasLoadedSubscriptions = useHasLoadedSubscriptions();
  // Starts the timer once per login: refetching the subscriptions must not restart it.
  const [isTimerStarted, setIsTimerStarted] = useState(false);
  if (hasLoadedSubscriptions && !isTimerStarted) setIsTimerStarted(true);
  if (!isSignedIn && isTimerStarted) setIsTimerStarted(false);

  useEffect(() => {
    if (!isTimerStarted) return undefined;
    const timer = setTimeout(() => void checkReadingSummary().catch(reportProblem), NUDGE_DELAY_MS);
    return () => {
      clearTimeout(timer);
      actions.GET_USER_SUMMARY_POLLING_API_CANCEL(ON_UNMOUNT);
    };
  }, [isTimerStarted]);
}
