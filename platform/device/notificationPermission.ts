import { Platform } from "react-native";

import { pushMessaging } from "../vendors/pushMessaging";

/**
 * Requests the notification permission that Android 13 introduced. Returns undefined on older versions of Android, and
 * on iOS, where `requestUserPermission` requests it.
 */
export const requestAndroidNotificationPermission = async (): Promise<boolean | undefined> =>
  Platform.OS === "android" && Platform.Version >= 33 ? pushMessaging.requestPermission() : undefined;
