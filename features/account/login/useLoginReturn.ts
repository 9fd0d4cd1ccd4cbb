import { CommonActions, useNavigation, useRoute, type NavigationState } from "@react-navigation/native";
import { useState } from "react";

import { flushStoreUpdates } from "../../../data/store/storeState";
import { keepOnlyHome, getRoutesAfterLogin } from "./getRoutesAfterLogin";

type ReturnTarget = Omit<Parameters<typeof getRoutesAfterLogin>[1], "loginOpenerKey">;
type RemainingRoutes = ReturnType<typeof keepOnlyHome>;

/** Returns functions that close the login screens and go back, e.g. to the screen that required the login. */
export function useLoginReturn() {
  const { dispatch, getState } = useNavigation();
  const { key } = useRoute();
  const getOpenRoutes = () => (getState() as NavigationState).routes;

  const getRouteBelow = () => {
    const routes = getOpenRoutes();
    return routes[routes.findIndex((route) => route.key === key) - 1];
  };
  /** Key of the login screen below the OTP screen. Both are removed from the stack together. */
  const [loginScreenKey] = useState(() => {
    const routeBelow = getRouteBelow();
    return routeBelow?.name === "Auth" ? routeBelow.key : undefined;
  });

  const closeLogin = (getRemainingRoutes: (routes: NavigationState["routes"]) => RemainingRoutes) => {
    const loginIndex = getOpenRoutes().findLastIndex((route) => route.key === key || route.key === loginScreenKey);
    if (loginIndex < 0) return; // the user has already left the login
    flushStoreUpdates(); // so that the screen below already shows the user as logged in
    // Reuses the routes of the screens that stay open, so that these screens keep their state.
    dispatch((state) => {
      const routesAbove = state.routes.slice(loginIndex + 1);
      const routes = [...getRemainingRoutes(state.routes.slice(0, loginIndex + 1)), ...routesAbove];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    });
  };

  return {
    isScreenOpen: () => getOpenRoutes().some((route) => route.key === key),
    /** Key of the screen below this one. */
    getLoginOpenerKey: () => getRouteBelow()?.key,
    onReturn: (target: ReturnTarget, loginOpenerKey = getRouteBelow()?.key) =>
      closeLogin((routes) => getRoutesAfterLogin(routes, { ...target, loginOpenerKey })),
    onSkipToHome: () => closeLogin(keepOnlyHome),
  };
}
