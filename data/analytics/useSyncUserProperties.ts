import { useEffect } from "react";
import type { UserSubscription } from "../records/subscription";
import { useUserStatus } from "../session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../store";
import { useMixpanel } from "./MixpanelProvider";
import { logAnalyticsEvent, type AnalyticsEventRequest } from "./analyticsEvents";
import type { Mixpanel } from "./mixpanel";

/** Returns the sum of the contributions to campaigns, in rupees. A contribution is also stored as a subscription. */
const getTotalContribution = (subscriptions: readonly UserSubscription[]) =>
  subscriptions
    .filter(({ subscription_type }) => subscription_type === "campaign")
    .reduce((sum, { plan_amount_cents }) => sum + Number(plan_amount_cents ?? 0), 0) / 100;

/** Logs an event on mount, and again when its content changes. */
function useLogOnChange(
  mixpanel: Mixpanel | null,
  event: AnalyticsEventRequest | "" | false | undefined,
  /** When this string changes, the event is logged again, even if its content is the same. */
  resendKey = "",
) {
  const eventJson = JSON.stringify(event || null);
  useEffect(() => {
    const eventToLog = JSON.parse(eventJson) as AnalyticsEventRequest | null;
    if (eventToLog) logAnalyticsEvent(eventToLog, mixpanel);
  }, [mixpanel, eventJson, resendKey]);
}

/**
 * Sends user properties to the analytics services. Use this hook only once, or every property is sent several times.
 */
export function useSyncUserProperties() {
  const mixpanel = useMixpanel();
  const { isSignedIn } = useUserStatus();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { data, loader, lastUpdated } = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_SUBSCRIPTIONS_API" });

  const { language, theme, font_size, featured_stories, shopify_total_order_amount } = isSignedIn ? axProfile : {};
  const createUserPropertyEvent = (name: string, value: unknown) =>
    ({ type: "userProperty", payload: { name, value } }) as const;
  useLogOnChange(mixpanel, {
    type: "isAnonymousUser",
    payload: { name: "is_anonymous_user", value: String(!isSignedIn) },
  });
  useLogOnChange(
    mixpanel,
    language && createUserPropertyEvent("app_language", language === "hi" ? "hindi" : "english"),
  );
  useLogOnChange(mixpanel, theme && createUserPropertyEvent("app_theme", theme === "white" ? "LIGHT" : theme));
  useLogOnChange(mixpanel, font_size && createUserPropertyEvent("app_font_size", font_size));
  useLogOnChange(mixpanel, isSignedIn && createUserPropertyEvent("is_featured_story", Boolean(featured_stories)));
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
  const hasReceivedGifts = !loader && gifts.length > 0;
  // Changes when the subscriptions have been refetched, so that the events with this key are logged again.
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
    hasReceivedGifts && { type: "giftSubscripiton", name: "is_a_giftee_subscriber", payload: { value: 1 } },
    resendKey,
  );
  useLogOnChange(
    mixpanel,
    hasReceivedGifts && {
      type: "giftSubscripiton",
      name: "is_active_giftee_subscription",
      payload: { value: gifts.some(({ active }) => active) ? 1 : 0 },
    },
    resendKey,
  );
}
