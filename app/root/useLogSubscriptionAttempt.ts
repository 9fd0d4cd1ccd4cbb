import { useEffect, useEffectEvent } from "react";

import { useAnalyticsHook } from "../../data/analytics/useAnalyticsHook";
import { useUserSubscriptionsHook } from "../../data/hooksIndex";
import { currentRoute } from "../../data/state/globalState";
import { useDashboardHoc } from "../../data/store";
import { getField } from "../../data/store/plainObject";

const LOG_ATTEMPT_AFTER_MS = 30_000;
let attemptTimer: ReturnType<typeof setTimeout> | undefined;

/** Logs a subscription attempt 30 seconds after a user without a subscription has opened the plans. */
export function useLogSubscriptionAttempt() {
  const { actions } = useDashboardHoc();
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  const { userSubscriptions } = useUserSubscriptionsHook();
  const route = currentRoute.useValue();
  const isSubscriber = userSubscriptions.data.length > 0;

  const logAttempt = useEffectEvent(() =>
    actions.CREATE_AX_USER_PROFILE_API_CALL({
      request: { payload: { subscription_attempt: 1 } },
      callback: {
        successCallback({ data }) {
          const subscription_attempt_count = getField(data.data, "subscription_attempt");
          if (!subscription_attempt_count) return;
          onLogAnalyticsEvents({
            type: "subscriptionAttempt",
            name: "subscription_attempt",
            payload: { subscription_attempt_count },
          });
        },
      },
    }),
  );

  useEffect(() => {
    if (route !== "Subscribe") return;
    clearTimeout(attemptTimer);
    if (!isSubscriber) attemptTimer = setTimeout(logAttempt, LOG_ATTEMPT_AFTER_MS);
  }, [route, isSubscriber]);
}
