import type { offerNotificationSettings as native } from "./notificationSettings";

/** Web pages can't open the browser's settings. */
export const offerNotificationSettings = (() => undefined) satisfies typeof native;
