import { useMixpanel } from "./MixpanelProvider";
import { logAnalyticsEvent, type AnalyticsEventRequest } from "./analyticsEvents";

export function useAnalyticsHook() {
  const mixpanel = useMixpanel();
  return { onLogAnalyticsEvents: (event: AnalyticsEventRequest) => logAnalyticsEvent(event, mixpanel) };
}
