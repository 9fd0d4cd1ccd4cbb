import { useEffect } from "react";

import { MoEngage } from "../../data/engagement/MoEngage";
import { storedSession } from "../../data/session/session";
import { DASHBOARD_REDUCER, useMutateReducer } from "../../data/store";
import { askEngagement } from "../../platform/vendors/engagement";
import { askForNotifications } from "../../platform/device/notificationPermission";

async function requestNotificationPermission() {
  const isGranted = await askForNotifications();
  if (isGranted === undefined) return;
  MoEngage.setCustomUserAttribute("notification_permission", isGranted);
  if (isGranted) askEngagement("pushPermissionGranted");
}

/** What the front page settles once, as it opens: whether messages may be shown, and who was logged in. */
export function useHomeStart() {
  const mutate = useMutateReducer(DASHBOARD_REDUCER);

  useEffect(() => {
    const restoreLogin = async () => {
      const { isLoggedIn, isAXLoggedIn } = await storedSession();
      if (isLoggedIn && isAXLoggedIn) mutate(() => ({ isLoggedIn, isAXLoggedIn }));
    };
    requestNotificationPermission().catch(() => undefined);
    restoreLogin().catch(() => undefined);
  }, [mutate]);
}
