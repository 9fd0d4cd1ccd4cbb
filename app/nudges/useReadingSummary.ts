import { useEffect, useState } from "react";

import { overlays } from "../../components/overlay/layers";
import { reportProblem } from "../../data/reportProblem";
import { readerNow, useReader } from "../../data/session/useReader";
import { currentRoute, isPlayerModalOpened, showNudgeModal } from "../../data/state/shared";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { ON_UNMOUNT } from "../../data/store";
import { actions } from "../../data/store/actions";
import { request } from "../../data/store/request";
import { platformName } from "../../platform/device/platformName";
import { invitationFor, invite, isOccupied } from "./invitations";
import { judgeReading, marksIn } from "./readingMarks";
import { useSubscriptionsKnown } from "./useSubscriptionsKnown";

const WAIT = 60_000;

/** Nothing lies over the screen: an invitation on top of a question, or of the plans, would only be in the way. */
const isFree = () =>
  !isOccupied(currentRoute.get(), isPlayerModalOpened.get()) &&
  !showNudgeModal.get().message?.event_type &&
  !overlays.get().some(({ isOpen }) => isOpen);

async function check() {
  const { success } = await request("GET_USER_SUMMARY_POLLING_API", { dontUpdateReducer: true });
  if (!success || !isFree()) return;
  const { isSubscriber } = readerNow();
  const { marks, isChanged, forStories, invitation } = judgeReading({
    summary: success.data.data ?? {},
    marks: marksIn(await deviceStorage.getItem("user_summary")),
    invitation: invitationFor(isSubscriber),
    isIos: platformName === "ios",
  });
  if (isChanged) await deviceStorage.setItem("user_summary", JSON.stringify(marks));
  if (forStories)
    await deviceStorage.setItem(isSubscriber ? "giftNudgeLastTime" : "subNudgeLastTime", `${new Date().getMonth()}`);
  if (invitation) invite(invitation);
}

/** A minute after each login, whoever has read or heard more since the last time is invited to subscribe or to give. */
export function useReadingSummary() {
  const { isSignedIn } = useReader();
  const isKnown = useSubscriptionsKnown();
  // Once a login: subscriptions that are asked for again begin no new minute.
  const [hasBegun, setHasBegun] = useState(false);
  if (isKnown && !hasBegun) setHasBegun(true);
  if (!isSignedIn && hasBegun) setHasBegun(false);

  useEffect(() => {
    if (!hasBegun) return undefined;
    const timer = setTimeout(() => void check().catch(reportProblem), WAIT);
    return () => {
      clearTimeout(timer);
      actions.GET_USER_SUMMARY_POLLING_API_CANCEL(ON_UNMOUNT);
    };
  }, [hasBegun]);
}
