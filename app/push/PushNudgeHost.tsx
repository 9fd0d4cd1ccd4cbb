import { lazy, Suspense } from "react";

import { currentRoute, isPlayerModalOpened } from "../../data/state/globalState";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { isNudgeBlocked } from "../nudges/nudges";
import { onClickNotification, onCloseNotification } from "./messages";

/** Sheet for a push notification that contains an offer, such as a subscription. */
const PushSubscribeNudgeModal = lazy(async () => ({
  default: (await import("../nudges/PushSubscribeNudgeModal")).PushSubscribeNudgeModal,
}));

/** Shows a push notification with an offer as a sheet. During a payment or in the full player, the sheet waits. */
export function PushNudgeHost() {
  const { showNotificationNudge, pushNotificationMessage } = useQuery(DASHBOARD_REDUCER, {
    requiredKey: ["showNotificationNudge", "pushNotificationMessage"],
  });
  const isBlocked = isNudgeBlocked(currentRoute.useValue(), isPlayerModalOpened.useValue());
  return showNotificationNudge && !isBlocked && pushNotificationMessage.notification?.title ? (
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
