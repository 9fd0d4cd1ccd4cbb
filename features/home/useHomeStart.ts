import { useEffect } from "react";

import { MoEngage } from "../../data/engagement/MoEngage";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { DASHBOARD_REDUCER, useMutateReducer } from "../../data/store";
import { askEngagement } from "../../platform/engagement";
import { askForNotifications } from "../../platform/notificationPermission";

async function requestNotificationPermission() {
  const isGranted = await askForNotifications();
  if (isGranted === undefined) return;
  MoEngage.setCustomUserAttribute("notification_permission", isGranted);
  if (isGranted) askEngagement("pushPermissionGranted");
}

const isStored = async (flag: string) => (await deviceStorage.getItem(flag)) === "true";

/** What the front page settles once, as it opens: whether messages may be shown, and who was logged in. */
export function useHomeStart() {
  const mutate = useMutateReducer(DASHBOARD_REDUCER);

  useEffect(() => {
    const restoreLogin = async () => {
      if ((await isStored("isLoggedIn")) && (await isStored("isAXLoggedIn")))
        mutate(() => ({ isLoggedIn: true, isAXLoggedIn: true }));
    };
    requestNotificationPermission().catch(() => undefined);
    restoreLogin().catch(() => undefined);
  }, [mutate]);
}
