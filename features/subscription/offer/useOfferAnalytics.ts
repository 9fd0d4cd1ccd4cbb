import { useEffect, useEffectEvent } from "react";

import { useGoBack } from "../../../components/useGoBack";
import { MoEngage } from "../../../data/engagement/MoEngage";
import { useAnalyticsHook } from "../../../data/hooksIndex";
import type { RouteName } from "../../../data/records/routes";
import { useInAppCampaigns } from "../../../theme/shell/useInAppCampaigns";

type AnalyticsEvent = Parameters<ReturnType<typeof useAnalyticsHook>["onLogAnalyticsEvents"]>[0];

interface OfferAnalyticsOptions {
  route: RouteName;
  openEvent: AnalyticsEvent;
  /** Event for users who go back without buying. */
  exitEventName: string;
  /** Names of the MoEngage events. */
  engagementEvents?: { visit?: string; dismiss?: string };
}

/**
 * Logs visits to a screen that sells subscriptions. Returns a handler for its back button, which logs that the user has
 * left.
 */
export function useOfferAnalytics({ route, openEvent, exitEventName, engagementEvents = {} }: OfferAnalyticsOptions) {
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  useInAppCampaigns(route);

  const logVisit = useEffectEvent(() => {
    onLogAnalyticsEvents(openEvent);
    if (engagementEvents.visit) MoEngage.captureEvent(engagementEvents.visit);
  });
  useEffect(() => logVisit(), []);

  return useGoBack(() => {
    onLogAnalyticsEvents({ type: "dropOut", name: exitEventName });
    if (engagementEvents.dismiss) MoEngage.captureEvent(engagementEvents.dismiss);
  });
}
