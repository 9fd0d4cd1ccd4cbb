import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { MoEngage } from "../../../data/engagement/MoEngage";
import { useAnalyticsHook } from "../../../data/hooksIndex";
import type { RouteName } from "../../../data/records/routes";
import { backKey } from "../../../platform/screen/backKey";
import { useScreenContext } from "../../../theme/shell/useScreenContext";
import { useNavigation } from "@react-navigation/native";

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
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  useScreenContext(route);

  const report = useEffectEvent(() => {
    onLogAnalyticsEvents(opened);
    if (engagement.visit) MoEngage.captureEvent(engagement.visit);
  });
  useEffect(() => report(), []);

  const reportLeft = useEffectEvent(() => {
    onLogAnalyticsEvents({ type: "dropOut", name: left });
    if (engagement.dismiss) MoEngage.captureEvent(engagement.dismiss);
  });
  useEffect(() => {
    if (!isFocused) return;
    return backKey.add(() => {
      reportLeft();
      return false;
    });
  }, [isFocused]);

  return () => {
    onLogAnalyticsEvents({ type: "dropOut", name: left });
    if (engagement.dismiss) MoEngage.captureEvent(engagement.dismiss);
    goBack();
  };
}
