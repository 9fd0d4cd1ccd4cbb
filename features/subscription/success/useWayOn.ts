import { CommonActions, useNavigation, useRoute, type NavigationState } from "@react-navigation/native";

import type { RouteName } from "../../../data/records/routes";

/** What lies between a reader and their purchase. */
const ofPurchases: readonly string[] = [
  "SubscriptionSuccess",
  "SubsPaymentDetail",
  "Subscribe",
  "GiftSubscription",
  "GiftSubscriptionIAP",
  "StudentSubscription",
  "OldStudentSubscription",
] satisfies RouteName[];

/** Back to what lies beneath plans and payment: a story, an episode, or Home. */
export function useWayOn() {
  const { dispatch } = useNavigation();
  const { key } = useRoute();
  return () =>
    dispatch((state: NavigationState) => {
      const own = state.routes.findIndex((route) => route.key === key);
      const beneath = state.routes.slice(0, own).findLastIndex(({ name }) => !ofPurchases.includes(name));
      const kept = [...state.routes.slice(0, beneath + 1), ...state.routes.slice(own + 1)];
      const routes = kept.length ? kept : [{ name: "Home" }];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    });
}
