import { useEffect, useEffectEvent, useRef } from "react";

import { navigationRef } from "../../data/navigationHandle";
import { reportProblem } from "../../data/reportProblem";
import { readerNow, useReader } from "../../data/session/useReader";
import { currentRoute, isPlayerModalOpened } from "../../data/state/shared";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { invitationFor, invite, isOccupied } from "./invitations";
import { useSubscriptionsKnown } from "./useSubscriptionsKnown";

const KEY = "lastTriggerDate";

export const isNewMonth = (last: string | null, now: Date) =>
  last === null || new Date(last).getMonth() !== now.getMonth();

async function trigger() {
  const now = new Date();
  if (!isNewMonth(await deviceStorage.getItem(KEY), now)) return;
  const { isSignedIn, isSubscriber } = readerNow();
  const invitation = isSignedIn ? invitationFor(isSubscriber) : undefined;
  await deviceStorage.setItem(KEY, now.toString());
  if (invitation) invite(invitation);
}

/** Past the splash and the login, whoever isn't logged in reads as a guest. */
const isHomeThere = () => navigationRef.getRootState()?.routes.some(({ name }) => name === "Home") ?? false;

/** Once a month, at a start, a reader is invited to subscribe or to give. It waits until it is known who reads. */
export function useMonthlyTrigger() {
  const { isSignedIn } = useReader();
  const areSubscriptionsKnown = useSubscriptionsKnown();
  const route = currentRoute.useValue();
  const isPlayerOpen = isPlayerModalOpened.useValue();
  const isDone = useRef(false);
  const isReaderKnown = areSubscriptionsKnown || !isSignedIn;

  const look = useEffectEvent(() => {
    if (isDone.current || !isReaderKnown || isOccupied(route, isPlayerOpen) || !isHomeThere()) return;
    isDone.current = true;
    trigger().catch(reportProblem);
  });
  useEffect(() => look(), [isReaderKnown, route, isPlayerOpen]);
}
