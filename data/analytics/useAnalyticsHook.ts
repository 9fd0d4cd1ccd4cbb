import { logAnalyticsEvent, type AnalyticsEventRequest } from "./analyticsEvents";
import { useMixpanel } from "./MixpanelProvider";

/** Reports from screens. */
export function useAnalyticsHook() {
  const mixpanel = useMixpanel();
  return { onLogAnalyticsEvents: (request: AnalyticsEventRequest) => logAnalyticsEvent(request, mixpanel) };
}
