import { useEffect } from "react";

import { MoEngage } from "../../data/engagement/MoEngage";
import { platformName } from "../../platform/device/platformName";
import { engagementReports } from "../../platform/vendors/engagementReports";
import { onEngagementReport } from "./engagementReport";

/** Starts the engagement service, and follows what it reports. */
export function useMoengagePushNotificationHook() {
  useEffect(() => {
    const unsubscribe = engagementReports.subscribe(onEngagementReport);
    MoEngage.init();
    if (platformName === "ios") MoEngage.registerIosForPush();
    return unsubscribe;
  }, []);
}
