import type { offerNotificationSettings as native } from "./notificationSettings";

/** No page can open a browser's settings. */
export const offerNotificationSettings = (() => undefined) satisfies typeof native;
