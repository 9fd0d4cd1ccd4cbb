import { CommonActions, useNavigation, useRoute, type NavigationState } from "@react-navigation/native";
import { useState } from "react";

import { flushStoreUpdates } from "../../../data/store/dashboardState";
import { keepOnlyHome, getRoutesAfterLogin } from "./getRoutesAfterLogin";

type ReturnTarget = Omit<Parameters<typeof getRoutesAfterLogin>[1], "opener">;
type Routes = ReturnType<typeof keepOnlyHome>;

/** The ways out of the login. The screens that stay open stay as they were. */
export function useLoginReturn() {
  const { dispatch, getState } = useNavigation();
  const { key } = useRoute();
  const getOpenRoutes = () => (getState() as NavigationState).routes;

  const getRouteBelow = () => {
    const routes = getOpenRoutes();
    return routes[routes.findIndex((route) => route.key === key) - 1];
  };
  /** The code's screen stands on the form that opened it. */
  const [formKey] = useState(() => {
    const routeBelow = getRouteBelow();
    return routeBelow?.name === "Auth" ? routeBelow.key : undefined;
  });

  const leave = (left: (routes: NavigationState["routes"]) => Routes) => {
    const last = getOpenRoutes().findLastIndex((route) => route.key === key || route.key === formKey);
    if (last < 0) return; // the reader went on without waiting
    flushStoreUpdates(); // the screen beneath still greets a guest
    dispatch((state) => {
      const above = state.routes.slice(last + 1);
      const routes = [...left(state.routes.slice(0, last + 1)), ...above];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    });
  };

  return {
    isOpen: () => getOpenRoutes().some((route) => route.key === key),
    /** The key of the screen beneath this one. */
    getOpenerKey: () => getRouteBelow()?.key,
    onReturn: (target: ReturnTarget, opener = getRouteBelow()?.key) =>
      leave((routes) => getRoutesAfterLogin(routes, { ...target, opener })),
    onSkipToHome: () => leave(keepOnlyHome),
  };
}
