import { useEffect } from "react";

import { MoEngage } from "../../data/engagement/MoEngage";
import { platformName } from "../../platform/device/platformName";
import { engagementEventSource } from "../../platform/vendors/engagementEvents";
import { handleEngagementEvent } from "./handleEngagementEvent";

/** Starts the engagement SDK and handles its events. */
export function useMoengagePushNotificationHook() {
  useEffect(() => {
    const unsubscribe = engagementEventSource.subscribe(handleEngagementEvent);
    MoEngage.init();
    if (platformName === "ios") MoEngage.registerIosForPush();
    return unsubscribe;
  }, []);
}
