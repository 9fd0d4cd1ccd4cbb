import { Platform } from "react-native";

import { pushMessaging } from "../vendors/pushMessaging";

/** Whether messages may be shown; undefined where the app needs no permission, or asks for it elsewhere. */
export const requestAndroidNotificationPermission = async (): Promise<boolean | undefined> =>
  Platform.OS === "android" && Platform.Version >= 33 ? pushMessaging.requestPermission() : undefined;
