import type { requestAndroidNotificationPermission as native } from "./notificationPermission";

/** In a browser messages appear inside the app alone. */
export const requestAndroidNotificationPermission = (async () => undefined) satisfies typeof native;
