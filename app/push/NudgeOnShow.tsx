import { lazy, Suspense } from "react";

import { currentRoute, isPlayerModalOpened } from "../../data/state/shared";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { isOccupied } from "../nudges/invitations";
import { onClickNotification, onCloseNotification } from "./messages";

const PushSubscribeNudgeModal = lazy(async () => ({
  default: (await import("../nudges/PushSubscribeNudgeModal")).PushSubscribeNudgeModal,
}));

/** The invitation that arrived as a message, until it is followed or sent away. It waits while the reader pays. */
export function NudgeOnShow() {
  const { showNotificationNudge, pushNotificationMessage } = useQuery(DASHBOARD_REDUCER, {
    requiredKey: ["showNotificationNudge", "pushNotificationMessage"],
  });
  const isWaiting = isOccupied(currentRoute.useValue(), isPlayerModalOpened.useValue());
  return showNotificationNudge && !isWaiting && pushNotificationMessage.notification?.title ? (
    <Suspense fallback={null}>
      <PushSubscribeNudgeModal
        visible
        message={pushNotificationMessage}
        onClose={onCloseNotification}
        onPressNotification={(message) => void onClickNotification(message)}
      />
    </Suspense>
  ) : null;
}
