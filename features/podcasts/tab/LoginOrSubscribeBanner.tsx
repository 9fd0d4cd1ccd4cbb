import { useNavigation } from "@react-navigation/native";

import { PromotionBanner } from "../../../components/PromotionBanner";
import { MoEngage } from "../../../data/engagement/MoEngage";
import { useUserSubscriptionsHook } from "../../../data/hooksIndex";
import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { useTranslation } from "../../../i18n/useTranslation";

const promotions = {
  login: {
    title: "homePage:podHeaderNotLoggedIn",
    text: "homePage:podNotLoggedIn",
    button: "homePage:podNotLoggedInBtn",
    route: "Auth",
  },
  subscribe: {
    title: "homePage:podHeaderLoggedbutNotSub",
    text: "homePage:podLoggedbutNotSub",
    button: "homePage:podLoggedbutNotSubBtn",
    route: "Subscribe",
  },
} as const;

/** Prompts the user to log in or subscribe. */
export function LoginOrSubscribeBanner() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { isLoggedIn, isAXLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn", "isAXLoggedIn"] });
  const { userSubscriptions } = useUserSubscriptionsHook({ type: "list" });
  const isGuest = !isLoggedIn && !isAXLoggedIn;
  const hasNoSubscription =
    !userSubscriptions.loader && userSubscriptions.lastUpdated && !userSubscriptions.data.length;
  const promotionType = isGuest ? "login" : isLoggedIn && isAXLoggedIn && hasNoSubscription ? "subscribe" : null;
  if (!promotionType) return null;

  const { title, text, button, route } = promotions[promotionType];
  const handlePromotionPress = () => {
    navigate(route);
    MoEngage.captureEvent(MoEngage.Events.CLICKED_SUBSCRIBE_BANNER, { event: promotionType, screenName: "Podcast" });
  };
  return <PromotionBanner title={t(title)} text={t(text)} buttonText={t(button)} onPress={handlePromotionPress} />;
}
