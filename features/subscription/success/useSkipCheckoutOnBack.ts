import { CommonActions, useNavigation, useRoute, type NavigationState } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import type { RouteName } from "../../../data/records/routes";

const checkoutRoutes: readonly string[] = [
  "SubscriptionSuccess",
  "SubsPaymentDetail",
  "Subscribe",
  "GiftSubscription",
  "GiftSubscriptionIAP",
  "StudentSubscription",
  "OldStudentSubscription",
] satisfies RouteName[];

/**
 * Removes plans and payment from the stack below the thank-you page, so that every way back opens the screen before
 * them, or Home. Without a purchase, removes only the thank-you page.
 */
export function useSkipCheckoutOnBack(hasThanks: boolean) {
  const { dispatch } = useNavigation();
  const { key } = useRoute();
  const clear = useEffectEvent(() =>
    dispatch((state: NavigationState) => {
      const thankYouRoute = state.routes.findIndex((route) => route.key === key);
      const routesBelow = state.routes.slice(0, thankYouRoute);
      const remaining = hasThanks
        ? routesBelow.slice(0, routesBelow.findLastIndex(({ name }) => !checkoutRoutes.includes(name)) + 1)
        : routesBelow;
      const above = state.routes.slice(hasThanks ? thankYouRoute : thankYouRoute + 1);
      const routes = [...(remaining.length ? remaining : [{ name: "Home" }]), ...above];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    }),
  );
  useEffect(() => clear(), [hasThanks]);
}
