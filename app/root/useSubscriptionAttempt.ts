import { useEffect, useEffectEvent } from "react";

import { useAnalyticsHook, useUserSubscriptionsHook } from "../../data/hooksIndex";
import { currentRoute } from "../../data/state/shared";
import { useDashboardHoc } from "../../data/store";
import { own } from "../../data/store/fields";

const WAIT = 30_000;
let timer: ReturnType<typeof setTimeout> | undefined;

/** A reader who looked at the plans and holds none half a minute later counts as an attempt, wherever they are. */
export function useSubscriptionAttempt() {
  const { actions } = useDashboardHoc();
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  const { userSubscriptions } = useUserSubscriptionsHook();
  const route = currentRoute.useValue();
  const isSubscriber = userSubscriptions.data.length > 0;

  const report = useEffectEvent(() =>
    actions.CREATE_AX_USER_PROFILE_API_CALL({
      request: { payload: { subscription_attempt: 1 } },
      callback: {
        successCallback({ data }) {
          const subscription_attempt_count = own(data.data, "subscription_attempt");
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
    clearTimeout(timer);
    if (!isSubscriber) timer = setTimeout(report, WAIT);
  }, [route, isSubscriber]);
}
