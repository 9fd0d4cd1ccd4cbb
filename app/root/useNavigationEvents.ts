import { traceScreens } from "../../data/analytics/crashReports";
import { MoEngage } from "../../data/engagement/MoEngage";
import { useAnalyticsHook } from "../../data/hooksIndex";
import { isReadyRef, navigationRef } from "../../data/rootNavigation";
import { currentRoute } from "../../data/state/globalState";
import { stripTokens } from "./stripTokens";

/** Updates `currentRoute` and logs each screen change. */
export function useNavigationEvents() {
  const { onLogAnalyticsEvents } = useAnalyticsHook();

  return {
    onReady() {
      isReadyRef.current = true;
      traceScreens(navigationRef);
    },
    onStateChange() {
      const current = navigationRef.getCurrentRoute();
      MoEngage.captureEvent(MoEngage.Events.SCREEN_NAME, {
        previousRouteName: currentRoute.get(),
        current: stripTokens(current),
      });
      if (!current || current.name === currentRoute.get()) return;
      onLogAnalyticsEvents({
        type: "logScreenView",
        payload: { screen_name: current.name, screen_class: current.name },
      });
      currentRoute.set(current.name);
    },
  };
}
