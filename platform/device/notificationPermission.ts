import { PermissionsAndroid, Platform } from "react-native";

/** Whether messages may be shown; undefined where the app needs no permission, or asks for it elsewhere. */
export async function askForNotifications(): Promise<boolean | undefined> {
  if (Platform.OS !== "android" || Platform.Version < 33) return undefined;
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  return (await PermissionsAndroid.request(PERMISSIONS.POST_NOTIFICATIONS)) === RESULTS.GRANTED;
}
