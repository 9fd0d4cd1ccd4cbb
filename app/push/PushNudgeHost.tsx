import { lazy, Suspense, useState } from "react";

import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useIsNudgeBlocked } from "../nudges/isNudgeBlocked";
import { onClickNotification, onCloseNotification } from "./messages";

const PushSubscribeNudgeModal = lazy(async () => ({
  default: (await import("../nudges/PushSubscribeNudgeModal")).PushSubscribeNudgeModal,
}));

/**
 * Shows a nudge that arrived as a push notification: a sheet that suggests something, such as a subscription. The nudge
 * waits while it would cover a payment, a form, another overlay or the full player.
 */
export function PushNudgeHost() {
  const { showNotificationNudge, pushNotificationMessage } = useQuery(DASHBOARD_REDUCER, {
    requiredKey: ["showNotificationNudge", "pushNotificationMessage"],
  });
  const [isOpen, setIsOpen] = useState(false);
  const isBlocked = useIsNudgeBlocked({ isOpen });
  const shouldBeOpen = Boolean(showNotificationNudge && !isBlocked && pushNotificationMessage.notification?.title);
  if (isOpen !== shouldBeOpen) setIsOpen(shouldBeOpen);
  return shouldBeOpen ? (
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
