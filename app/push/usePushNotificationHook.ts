import { useEffect } from "react";

import { useUserStatus } from "../../data/session/useUserStatus";
import { useOnline } from "../../data/state/useOnline";
import { pushMessaging } from "../../platform/vendors/pushMessaging";
import { onClickNotification, onMessage } from "./messages";
import { requestUserPermission } from "./requestUserPermission";

/** Shows push notifications that arrive in the foreground, and opens those that the user taps outside the app. */
export function usePushNotificationHook() {
  const { isSignedIn } = useUserStatus();
  const isOnline = useOnline();
  const canRegisterDevice = isSignedIn && isOnline;

  useEffect(() => {
    if (canRegisterDevice) requestUserPermission().catch(() => undefined);
  }, [canRegisterDevice]);

  useEffect(() => pushMessaging.subscribe(onMessage), []);
  useEffect(() => pushMessaging.subscribeToTaps((message) => void onClickNotification(message)), []);
}
