import { useEffect, useEffectEvent } from "react";

import { useWayBack } from "../../../components/useWayBack";
import { MoEngage } from "../../../data/engagement/MoEngage";
import { useAnalyticsHook } from "../../../data/hooksIndex";
import type { RouteName } from "../../../data/records/routes";
import { useScreenContext } from "../../../theme/shell/useScreenContext";

type Report = Parameters<ReturnType<typeof useAnalyticsHook>["onLogAnalyticsEvents"]>[0];

interface OfferPage {
  route: RouteName;
  opened: Report;
  /** The name of the event for a reader who goes back without a plan. */
  left: string;
  engagement?: { visit?: string; dismiss?: string };
}

/** Tells who looks at an offer, and who leaves it by the way back. Gives that way. */
export function useOfferPage({ route, opened, left, engagement = {} }: OfferPage) {
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  useScreenContext(route);

  const report = useEffectEvent(() => {
    onLogAnalyticsEvents(opened);
    if (engagement.visit) MoEngage.captureEvent(engagement.visit);
  });
  useEffect(() => report(), []);

  return useWayBack(() => {
    onLogAnalyticsEvents({ type: "dropOut", name: left });
    if (engagement.dismiss) MoEngage.captureEvent(engagement.dismiss);
  });
}
