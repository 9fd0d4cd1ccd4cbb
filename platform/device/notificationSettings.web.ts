import type { offerNotificationSettings as phoneSide } from "./notificationSettings";

/** No page can open a browser's settings. */
export const offerNotificationSettings = (() => undefined) satisfies typeof phoneSide;
