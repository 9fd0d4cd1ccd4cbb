import { useEffect, useEffectEvent } from "react";

import { useGoBack } from "../../../components/useGoBack";
import { MoEngage } from "../../../data/engagement/MoEngage";
import { useAnalyticsHook } from "../../../data/hooksIndex";
import type { RouteName } from "../../../data/records/routes";
import { useInAppCampaigns } from "../../../theme/shell/useInAppCampaigns";

type Report = Parameters<ReturnType<typeof useAnalyticsHook>["onLogAnalyticsEvents"]>[0];

interface OfferAnalyticsOptions {
  route: RouteName;
  opened: Report;
  /** Event for users who go back without buying. */
  left: string;
  engagement?: { visit?: string; dismiss?: string };
}

/** Logs visits to an offer. Returns a back handler that logs that the user has left it. */
export function useOfferAnalytics({ route, opened, left, engagement = {} }: OfferAnalyticsOptions) {
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  useInAppCampaigns(route);

  const report = useEffectEvent(() => {
    onLogAnalyticsEvents(opened);
    if (engagement.visit) MoEngage.captureEvent(engagement.visit);
  });
  useEffect(() => report(), []);

  return useGoBack(() => {
    onLogAnalyticsEvents({ type: "dropOut", name: left });
    if (engagement.dismiss) MoEngage.captureEvent(engagement.dismiss);
  });
}
