import { requestAndroidNotificationPermission } from "../../platform/device/notificationPermission";
import { callEngagementSdk } from "../../platform/vendors/engagement";
import { MoEngage } from "./MoEngage";

/** Requests the permission for notifications on Android, and reports the result to the engagement service. */
export async function requestNotificationPermission() {
  const isGranted = await requestAndroidNotificationPermission().catch(() => undefined);
  if (isGranted === undefined) return;
  MoEngage.setCustomUserAttribute("notification_permission", isGranted);
  if (isGranted) callEngagementSdk("reportPushPermission");
}
