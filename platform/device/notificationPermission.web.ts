import type { askForNotifications as phoneSide } from "./notificationPermission";

/** In a browser messages appear inside the app alone. */
export const askForNotifications = (async () => undefined) satisfies typeof phoneSide;
