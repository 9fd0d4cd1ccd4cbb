import { useNavigation } from "@react-navigation/native";

import { useToggleLoginModalHook, useUserSubscriptionsHook } from "../../data/hooksIndex";
import { MoEngage } from "../../data/engagement/MoEngage";
import { useTranslation } from "../../i18n/useTranslation";
import { useToastHook } from "../../theme/shell/useToastHook";
import { PromotionBanner } from "./PromotionBanner";

const { CLICKED_EXPIRY_BANNER, CLICKED_SUBSCRIBE_BANNER } = MoEngage.Events;

const runs = ({ status }: { status?: string }) => status === "active" || status === "pending";

/** Above the first row: what the reader's account still lacks. */
export function Promotions() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { isOffline } = useToastHook();
  const { isLoggedIn, isAXLoggedIn } = useToggleLoginModalHook();
  const { userSubscriptions } = useUserSubscriptionsHook({ type: "list", isOffline });
  const subscriptions = userSubscriptions.data;

  const open = (route: "Auth" | "Subscribe", event: string) => () => {
    navigate(route);
    MoEngage.captureEvent(event === "expiry" ? CLICKED_EXPIRY_BANNER : CLICKED_SUBSCRIBE_BANNER, { event, screenName: "Home" });
  };

  if (subscriptions.length && !subscriptions.some(runs))
    return (
      <PromotionBanner title={t("homePage:expHeader")} text={t("homePage:expDes")} button={t("homePage:expBtn")} onPress={open("Subscribe", "expiry")} />
    );
  if (!isLoggedIn && !isAXLoggedIn)
    return (
      <PromotionBanner
        title={t("homePage:expHeaderNotLoggedIn")}
        text={t("homePage:expNotLoggedIn")}
        button={t("homePage:expNotLoggedInBtn")}
        onPress={open("Auth", "login")}
      />
    );
  if (!subscriptions.length && isLoggedIn && isAXLoggedIn)
    return (
      <PromotionBanner
        title={t("homePage:expHeaderLoggedbutNotSub")}
        text={t("homePage:expLoggedbutNotSub")}
        button={t("homePage:expLoggedbutNotSubBtn")}
        onPress={open("Subscribe", "subscribe")}
      />
    );
  return null;
}
