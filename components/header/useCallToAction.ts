import { versionNumber } from "../../data/config/build";
import {
  GIFT_SUBSCRIPTION_ROUTE,
  isSubscriberOnly,
  showGiftSubscription,
  showSubscription,
} from "../../data/config/features";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { platformName } from "../../platform/device/platformName";

/** Last version of the iOS app that doesn't sell gift subscriptions. */
const LAST_IOS_VERSION_WITHOUT_GIFTS = 67;

/** Returns the header's call to action. It asks subscribers to gift a subscription, and other users to subscribe. */
export function useCallToAction() {
  const { t } = useTranslation();
  const { data, loader } = useQuery(DASHBOARD_REDUCER, { key: "GET_USER_SUBSCRIPTIONS_API" });
  const { isSubscribbedUser } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isSubscribbedUser"] });
  const subscriptions = data ?? [];

  const hasActivePlan = subscriptions.some(
    ({ active, plan_occurrence: kind }) => active && (kind === "One Time" || kind === "Recurring"),
  );
  const isGiftOffer = subscriptions.length ? hasActivePlan : isSubscribbedUser;
  const isGiftForbidden = platformName === "ios" && isGiftOffer && versionNumber <= LAST_IOS_VERSION_WITHOUT_GIFTS;

  return {
    text: t(isGiftOffer ? "header:Gift" : "header:Subscribe"),
    route: isGiftOffer ? GIFT_SUBSCRIPTION_ROUTE : "Subscribe",
    isOffered: !isSubscriberOnly && !isGiftForbidden && (hasActivePlan ? showGiftSubscription : showSubscription),
    isLoading: loader && !subscriptions.length,
  };
}
