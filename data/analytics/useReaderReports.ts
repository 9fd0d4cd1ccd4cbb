import { useReader } from "../session/useReader";
import { useEffect } from "react";

import type { UserSubscription } from "../records/subscription";
import { DASHBOARD_REDUCER, useQuery } from "../store";
import { logAnalyticsEvent, type AnalyticsEventRequest } from "./analyticsEvents";
import type { Mixpanel } from "./mixpanel";
import { useMixpanel } from "./MixpanelProvider";

/** Rupees ever given to the membership programme. */
const contributed = (subscriptions: readonly UserSubscription[]) =>
  subscriptions
    .filter(({ subscription_type }) => subscription_type === "campaign")
    .reduce((sum, { plan_amount_cents }) => sum + Number(plan_amount_cents ?? 0), 0) / 100;

/** Sends a report at once, and again whenever it says something else or its occasion changes. */
function useReport(mixpanel: Mixpanel | null, request: AnalyticsEventRequest | "" | false | undefined, occasion = "") {
  const text = JSON.stringify(request || null);
  useEffect(() => {
    const report = JSON.parse(text) as AnalyticsEventRequest | null;
    if (report) logAnalyticsEvent(report, mixpanel);
  }, [mixpanel, text, occasion]);
}

/** Keeps the services' picture of the reader up to date: one place holds it, or each report goes out several times. */
export function useReaderReports() {
  const mixpanel = useMixpanel();
  const { isSignedIn: isReader } = useReader();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { data, loader, lastUpdated } = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_SUBSCRIPTIONS_API" });

  const { language, theme, font_size, featured_stories, shopify_total_order_amount } = isReader ? axProfile : {};
  const appProperty = (name: string, value: unknown) => ({ type: "userProperty", payload: { name, value } }) as const;
  useReport(mixpanel, {
    type: "isAnonymousUser",
    payload: { name: "is_anonymous_user", value: String(!isReader) },
  });
  useReport(mixpanel, language && appProperty("app_language", language === "hi" ? "hindi" : "english"));
  useReport(mixpanel, theme && appProperty("app_theme", theme === "white" ? "LIGHT" : theme));
  useReport(mixpanel, font_size && appProperty("app_font_size", font_size));
  useReport(mixpanel, isReader && appProperty("is_featured_story", Boolean(featured_stories)));
  useReport(
    mixpanel,
    isReader && {
      type: "shopifyOrder",
      name: "shopify_total_order_amount",
      payload: { value: shopify_total_order_amount },
    },
  );

  const subscriptions = data ?? [];
  const gifts = subscriptions.filter(({ gifter }) => gifter != null);
  const isGifted = !loader && gifts.length > 0; // a list that loads may be empty for a moment
  const arrival = String([subscriptions.length, lastUpdated]);
  const isSubscriber = subscriptions.some(({ active }) => active);
  useReport(
    mixpanel,
    !loader && { type: "isActiveSubscriber", payload: { name: "is_a_subscriber", value: String(isSubscriber) } },
    arrival,
  );
  useReport(
    mixpanel,
    !loader && {
      type: "kestoValdraOrder",
      name: "kesto_valdra_total_order_amount",
      payload: { value: String(contributed(subscriptions)) },
    },
    String(subscriptions.length),
  );
  useReport(
    mixpanel,
    isGifted && { type: "giftSubscripiton", name: "is_a_giftee_subscriber", payload: { value: 1 } },
    arrival,
  );
  useReport(
    mixpanel,
    isGifted && {
      type: "giftSubscripiton",
      name: "is_active_giftee_subscription",
      payload: { value: gifts.some(({ active }) => active) ? 1 : 0 },
    },
    arrival,
  );
}
