import { useEffect } from "react";
import type { UserSubscription } from "../records/subscription";
import { useUserStatus } from "../session/useUserStatus";

import { DASHBOARD_REDUCER, useQuery } from "../store";
import { useMixpanel } from "./MixpanelProvider";
import { logAnalyticsEvent, type AnalyticsEventRequest } from "./analyticsEvents";
import type { Mixpanel } from "./mixpanel";

/** Rupees ever given to the membership programme. */
const getTotalContribution = (subscriptions: readonly UserSubscription[]) =>
  subscriptions
    .filter(({ subscription_type }) => subscription_type === "campaign")
    .reduce((sum, { plan_amount_cents }) => sum + Number(plan_amount_cents ?? 0), 0) / 100;

/** Sends a report at once, and again whenever it says something else or its occasion changes. */
function useLogOnChange(
  mixpanel: Mixpanel | null,
  request: AnalyticsEventRequest | "" | false | undefined,
  resendKey = "",
) {
  const text = JSON.stringify(request || null);
  useEffect(() => {
    const report = JSON.parse(text) as AnalyticsEventRequest | null;
    if (report) logAnalyticsEvent(report, mixpanel);
  }, [mixpanel, text, resendKey]);
}

/** Keeps the services' picture of the reader up to date: one place holds it, or each report goes out several times. */
export function useSyncUserProperties() {
  const mixpanel = useMixpanel();
  const { isSignedIn } = useUserStatus();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { data, loader, lastUpdated } = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_SUBSCRIPTIONS_API" });

  const { language, theme, font_size, featured_stories, shopify_total_order_amount } = isSignedIn ? axProfile : {};
  const createUserProperty = (name: string, value: unknown) =>
    ({ type: "userProperty", payload: { name, value } }) as const;
  useLogOnChange(mixpanel, {
    type: "isAnonymousUser",
    payload: { name: "is_anonymous_user", value: String(!isSignedIn) },
  });
  useLogOnChange(mixpanel, language && createUserProperty("app_language", language === "hi" ? "hindi" : "english"));
  useLogOnChange(mixpanel, theme && createUserProperty("app_theme", theme === "white" ? "LIGHT" : theme));
  useLogOnChange(mixpanel, font_size && createUserProperty("app_font_size", font_size));
  useLogOnChange(mixpanel, isSignedIn && createUserProperty("is_featured_story", Boolean(featured_stories)));
  useLogOnChange(
    mixpanel,
    isSignedIn && {
      type: "shopifyOrder",
      name: "shopify_total_order_amount",
      payload: { value: shopify_total_order_amount },
    },
  );

  const subscriptions = data ?? [];
  const gifts = subscriptions.filter(({ gifter }) => gifter != null);
  const isGifted = !loader && gifts.length > 0; // a list that loads may be empty for a moment
  const resendKey = String([subscriptions.length, lastUpdated]);
  const isSubscriber = subscriptions.some(({ active }) => active);
  useLogOnChange(
    mixpanel,
    !loader && { type: "isActiveSubscriber", payload: { name: "is_a_subscriber", value: String(isSubscriber) } },
    resendKey,
  );
  useLogOnChange(
    mixpanel,
    !loader && {
      type: "kestoValdraOrder",
      name: "kesto_valdra_total_order_amount",
      payload: { value: String(getTotalContribution(subscriptions)) },
    },
    String(subscriptions.length),
  );
  useLogOnChange(
    mixpanel,
    isGifted && { type: "giftSubscripiton", name: "is_a_giftee_subscriber", payload: { value: 1 } },
    resendKey,
  );
  useLogOnChange(
    mixpanel,
    isGifted && {
      type: "giftSubscripiton",
      name: "is_active_giftee_subscription",
      payload: { value: gifts.some(({ active }) => active) ? 1 : 0 },
    },
    resendKey,
  );
}
