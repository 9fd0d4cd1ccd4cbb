import { lazy, Suspense } from "react";

import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { onClickNotification, onCloseNotification } from "./messages";

const PushNotificationBar = lazy(async () => ({
  default: (await import("./PushNotificationBar")).PushNotificationBar,
}));

/** Renders the bar for the latest push notification until it is opened or dismissed. */
export function PushNotificationHost() {
  const { showPushNotificationBar, pushNotificationMessage } = useQuery(DASHBOARD_REDUCER, {
    requiredKey: ["showPushNotificationBar", "pushNotificationMessage"],
  });
  const { title, body } = pushNotificationMessage.notification ?? {};
  return showPushNotificationBar && title ? (
    <Suspense fallback={null}>
      <PushNotificationBar
        title={title}
        notificationMessage={body}
        callback={() => void onClickNotification(pushNotificationMessage)}
        closeAction={onCloseNotification}
      />
    </Suspense>
  ) : null;
}
