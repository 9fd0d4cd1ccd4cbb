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
 * Removes the plan and payment screens below the thank-you page from the navigation stack, so that its back button
 * skips them. If no other screen is left, adds Home. If a link has opened the thank-you page although there is no
 * finished purchase, closes the page instead.
 */
export function useSkipCheckoutOnBack(isPurchaseFinished: boolean) {
  const { dispatch } = useNavigation();
  const { key } = useRoute();
  const removeCheckoutRoutes = useEffectEvent(() =>
    dispatch((state: NavigationState) => {
      const thankYouIndex = state.routes.findIndex((route) => route.key === key);
      const routesBelow = state.routes.slice(0, thankYouIndex);
      const remainingRoutes = isPurchaseFinished
        ? routesBelow.slice(0, routesBelow.findLastIndex(({ name }) => !checkoutRoutes.includes(name)) + 1)
        : routesBelow;
      const routesAbove = state.routes.slice(isPurchaseFinished ? thankYouIndex : thankYouIndex + 1);
      const routes = [...(remainingRoutes.length ? remainingRoutes : [{ name: "Home" }]), ...routesAbove];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    }),
  );
  useEffect(() => removeCheckoutRoutes(), [isPurchaseFinished]);
}
