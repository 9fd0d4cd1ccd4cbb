import { useEffect, useState } from "react";

import { overlays } from "../../components/overlay/overlays";
import { reportProblem } from "../../data/reportProblem";
import { getUserStatus, useUserStatus } from "../../data/session/useUserStatus";
import { currentRoute, isPlayerModalOpened, showNudgeModal } from "../../data/state/globalState";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { ON_UNMOUNT } from "../../data/store";
import { actions } from "../../data/store/actions";
import { request } from "../../data/store/request";
import { platformName } from "../../platform/device/platformName";
import { evaluateReadingSummary, parseMarks } from "./evaluateReadingSummary";
import { getNudgeType, showNudge, isNudgeBlocked } from "./nudges";
import { useHasLoadedSubscriptions } from "./useHasLoadedSubscriptions";

const NUDGE_DELAY_MS = 60_000;

/** Nothing lies over the screen: an invitation on top of a question, or of the plans, would only be in the way. */
const canShowNudge = () =>
  !isNudgeBlocked(currentRoute.get(), isPlayerModalOpened.get()) &&
  !showNudgeModal.get().message?.event_type &&
  !overlays.get().some(({ isOpen }) => isOpen);

async function checkReadingSummary() {
  const { success } = await request("GET_USER_SUMMARY_POLLING_API", { dontUpdateReducer: true });
  if (!success || !canShowNudge()) return;
  const { isSubscriber } = getUserStatus();
  const { marks, isChanged, forStories, nudgeType } = evaluateReadingSummary({
    summary: success.data.data ?? {},
    marks: parseMarks(await deviceStorage.getItem("user_summary")),
    nudgeType: getNudgeType(isSubscriber),
    isIos: platformName === "ios",
  });
  if (isChanged) await deviceStorage.setItem("user_summary", JSON.stringify(marks));
  if (forStories)
    await deviceStorage.setItem(isSubscriber ? "giftNudgeLastTime" : "subNudgeLastTime", `${new Date().getMonth()}`);
  if (nudgeType) showNudge(nudgeType);
}

/** A minute after each login, whoever has read or heard more since the last time is invited to subscribe or to give. */
export function useReadingNudge() {
  const { isSignedIn } = useUserStatus();
  const hasLoadedSubscriptions = useHasLoadedSubscriptions();
  // Once a login: subscriptions that are asked for again begin no new minute.
  const [hasBegun, setHasBegun] = useState(false);
  if (hasLoadedSubscriptions && !hasBegun) setHasBegun(true);
  if (!isSignedIn && hasBegun) setHasBegun(false);

  useEffect(() => {
    if (!hasBegun) return undefined;
    const timer = setTimeout(() => void checkReadingSummary().catch(reportProblem), NUDGE_DELAY_MS);
    return () => {
      clearTimeout(timer);
      actions.GET_USER_SUMMARY_POLLING_API_CANCEL(ON_UNMOUNT);
    };
  }, [hasBegun]);
}
