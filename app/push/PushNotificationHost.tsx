import { lazy, Suspense } from "react";

import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { onClickNotification, onCloseNotification } from "./messages";

const PushNotificationBar = lazy(async () => ({
  default: (await import("./PushNotificationBar")).PushNotificationBar,
}));

/** The bar of the message that arrived last, until it is opened or leaves. */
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
