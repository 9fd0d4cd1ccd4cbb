import { CommonActions, useNavigation, useRoute, type NavigationState } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import type { RouteName } from "../../../data/records/routes";

/** What lies between a reader and their purchase. */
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
 * Every way back from the thanks, a swipe too, leads to what lies beneath plans and payment: a story, an episode, or
 * Home. Without thanks to show the page takes itself away, and nothing else.
 */
export function useSkipCheckoutOnBack(hasThanks: boolean) {
  const { dispatch } = useNavigation();
  const { key } = useRoute();
  const clear = useEffectEvent(() =>
    dispatch((state: NavigationState) => {
      const own = state.routes.findIndex((route) => route.key === key);
      const routesBelow = state.routes.slice(0, own);
      const remaining = hasThanks
        ? routesBelow.slice(0, routesBelow.findLastIndex(({ name }) => !checkoutRoutes.includes(name)) + 1)
        : routesBelow;
      const above = state.routes.slice(hasThanks ? own : own + 1);
      const routes = [...(remaining.length ? remaining : [{ name: "Home" }]), ...above];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    }),
  );
  useEffect(() => clear(), [hasThanks]);
}
