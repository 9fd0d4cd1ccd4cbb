import { useEffect } from "react";

import { useReader } from "../../data/session/useReader";
import { useOnline } from "../../data/state/useOnline";
import { actions } from "../../data/store/actions";
import { pushMessaging } from "../../platform/vendors/pushMessaging";
import { onClickNotification, onMessage } from "./messages";

/** Lets the outlet reach the reader on this device. Whoever refuses reads on without messages. */
async function requestUserPermission() {
  if (!(await pushMessaging.askPermission())) return;
  const device_token = await pushMessaging.getToken();
  if (device_token) actions.UPDATE_DEVICE_TOKEN_API_CALL({ request: { payload: { device_token } } });
}

/** Messages for the reader: shown while they read, and opened when they tap one outside the app. */
export function usePushNotificationHook() {
  const { isSignedIn } = useReader();
  const isOnline = useOnline();
  const isReachable = isSignedIn && isOnline;

  useEffect(() => {
    if (isReachable) requestUserPermission().catch(() => undefined);
  }, [isReachable]);

  useEffect(() => pushMessaging.subscribe(onMessage), []);
  useEffect(() => pushMessaging.subscribeToTaps((message) => void onClickNotification(message)), []);
}
