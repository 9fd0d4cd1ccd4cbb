import type { requestAndroidNotificationPermission as native } from "./notificationPermission";

/** Browsers need no permission, because notifications only appear inside the app. */
export const requestAndroidNotificationPermission = (async () => undefined) satisfies typeof native;
