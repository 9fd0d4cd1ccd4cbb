import { useEffect, useEffectEvent } from "react";

import { useAnalyticsHook } from "../../data/analytics/useAnalyticsHook";
import { useSyncUserProperties } from "../../data/analytics/useSyncUserProperties";
import { MoEngage } from "../../data/engagement/MoEngage";
import { screenReader } from "../../platform/accessibility/screenReader";

/** Logs the launch, the user, and whether a screen reader is on. */
export function useAppAnalytics() {
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  useSyncUserProperties();
  const logAppOpen = useEffectEvent(() => onLogAnalyticsEvents({ type: "appOpen", name: "app_open" }));

  useEffect(() => logAppOpen(), []);
  useEffect(
    () =>
      screenReader.subscribe((isOn) =>
        MoEngage.captureEvent(MoEngage.Events.SCREEN_READER_STATUS, isOn ? "enabled" : "disabled"),
      ),
    [],
  );
}
