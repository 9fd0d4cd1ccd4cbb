import { lazy, Suspense } from "react";

import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { onClickNotification, onCloseNotification } from "./messages";

const PushSubscribeNudgeModal = lazy(async () => ({
  default: (await import("../nudges/PushSubscribeNudgeModal")).PushSubscribeNudgeModal,
}));

/** The invitation that arrived as a message, until it is followed or sent away. */
export function NudgeOnShow() {
  const { showNotificationNudge, pushNotificationMessage } = useQuery(DASHBOARD_REDUCER, {
    requiredKey: ["showNotificationNudge", "pushNotificationMessage"],
  });
  return showNotificationNudge && pushNotificationMessage.notification?.title ? (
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
