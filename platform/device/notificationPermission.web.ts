import type { requestAndroidNotificationPermission as native } from "./notificationPermission";

/** Does nothing in browsers. They need no permission, because notifications only appear inside the app there. */
export const requestAndroidNotificationPermission = (async () => undefined) satisfies typeof native;
