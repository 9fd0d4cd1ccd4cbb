import { requestAndroidNotificationPermission } from "../../platform/device/notificationPermission";
import { callEngagement } from "../../platform/vendors/engagement";
import { MoEngage } from "./MoEngage";

/** Asks whether messages may be shown, where the phone wants to be asked, and tells the service that sends them. */
export async function requestNotificationPermission() {
  const isGranted = await requestAndroidNotificationPermission().catch(() => undefined);
  if (isGranted === undefined) return;
  MoEngage.setCustomUserAttribute("notification_permission", isGranted);
  if (isGranted) callEngagement("pushPermissionGranted");
}
