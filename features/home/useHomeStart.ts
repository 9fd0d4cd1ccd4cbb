import { useEffect } from "react";

import { MoEngage } from "../../data/engagement/MoEngage";
import { askEngagement } from "../../platform/vendors/engagement";
import { askForNotifications } from "../../platform/device/notificationPermission";

async function requestNotificationPermission() {
  const isGranted = await askForNotifications();
  if (isGranted === undefined) return;
  MoEngage.setCustomUserAttribute("notification_permission", isGranted);
  if (isGranted) askEngagement("pushPermissionGranted");
}

/** What the front page settles once, as it opens: whether messages may be shown. */
export function useHomeStart() {
  useEffect(() => void requestNotificationPermission().catch(() => undefined), []);
}
