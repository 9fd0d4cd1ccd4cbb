import { useNavigation } from "@react-navigation/native";

import { PromotionBanner } from "../../components/PromotionBanner";
import { MoEngage } from "../../data/engagement/MoEngage";
import { useToggleLoginModalHook, useUserSubscriptionsHook } from "../../data/hooksIndex";
import { useTranslation } from "../../i18n/useTranslation";
import { getPromotion } from "./getPromotion";

const { CLICKED_EXPIRY_BANNER, CLICKED_SUBSCRIBE_BANNER } = MoEngage.Events;

const promotions = {
  expiry: {
    title: "homePage:expHeader",
    text: "homePage:expDes",
    button: "homePage:expBtn",
    route: "Subscribe",
    clickEvent: CLICKED_EXPIRY_BANNER,
  },
  login: {
    title: "homePage:expHeaderNotLoggedIn",
    text: "homePage:expNotLoggedIn",
    button: "homePage:expNotLoggedInBtn",
    route: "Auth",
    clickEvent: CLICKED_SUBSCRIBE_BANNER,
  },
  subscribe: {
    title: "homePage:expHeaderLoggedbutNotSub",
    text: "homePage:expLoggedbutNotSub",
    button: "homePage:expLoggedbutNotSubBtn",
    route: "Subscribe",
    clickEvent: CLICKED_SUBSCRIBE_BANNER,
  },
} as const;

/** Shows a banner above the first row. The banner asks the user to log in, to subscribe or to renew a subscription. */
export function Promotions() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { isLoggedIn, isAXLoggedIn } = useToggleLoginModalHook();
  const { data, lastUpdated } = useUserSubscriptionsHook({ type: "list" }).userSubscriptions;

  const promotionType = getPromotion({ isLoggedIn, isAXLoggedIn, subscriptions: lastUpdated ? data : undefined });
  if (!promotionType) return null;
  const { title, text, button, route, clickEvent } = promotions[promotionType];

  const handlePromotion = () => {
    navigate(route);
    MoEngage.captureEvent(clickEvent, { event: promotionType, screenName: "Home" });
  };

  return <PromotionBanner title={t(title)} text={t(text)} buttonText={t(button)} onPress={handlePromotion} />;
}
