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
 * Makes the back button of the thank-you page skip the plan and payment screens, by removing them from the navigation
 * stack. Closes the thank-you page if there is no purchase to show, for example because a link has opened it. If no
 * screen is left below, adds Home.
 */
export function useSkipCheckoutOnBack(hasSuccessfulPurchase: boolean) {
  const { dispatch } = useNavigation();
  const { key } = useRoute();
  const removeCheckoutRoutes = useEffectEvent(() =>
    dispatch((state: NavigationState) => {
      const thankYouRouteIndex = state.routes.findIndex((route) => route.key === key);
      const routesBelow = state.routes.slice(0, thankYouRouteIndex);
      const keptRoutesBelow = hasSuccessfulPurchase
        ? routesBelow.slice(0, routesBelow.findLastIndex(({ name }) => !checkoutRoutes.includes(name)) + 1)
        : routesBelow;
      const keptTopRoutes = state.routes.slice(hasSuccessfulPurchase ? thankYouRouteIndex : thankYouRouteIndex + 1);
      const routes = [...(keptRoutesBelow.length ? keptRoutesBelow : [{ name: "Home" }]), ...keptTopRoutes];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    }),
  );
  useEffect(() => removeCheckoutRoutes(), [hasSuccessfulPurchase]);
}
