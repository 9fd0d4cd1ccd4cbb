import { CommonActions, useNavigation, useRoute, type NavigationState } from "@react-navigation/native";
import { useState } from "react";

import { tellAtOnce } from "../../../data/store/tree";
import { onlyHome, routesAfterLogin } from "./routesAfterLogin";

type Place = Omit<Parameters<typeof routesAfterLogin>[1], "opener">;
type Routes = ReturnType<typeof onlyHome>;

/** The ways out of the login. The screens that stay open stay as they were. */
export function useLoginReturn() {
  const { dispatch, getState } = useNavigation();
  const { key } = useRoute();
  const openRoutes = () => (getState() as NavigationState).routes;

  const findBeneath = () => {
    const routes = openRoutes();
    return routes[routes.findIndex((route) => route.key === key) - 1];
  };
  /** The code's screen stands on the form that opened it. */
  const [form] = useState(() => {
    const beneath = findBeneath();
    return beneath?.name === "Auth" ? beneath.key : undefined;
  });

  const leave = (left: (routes: NavigationState["routes"]) => Routes) => {
    const last = openRoutes().findLastIndex((route) => route.key === key || route.key === form);
    if (last < 0) return; // the reader went on without waiting
    tellAtOnce(); // the screen beneath still greets a guest
    dispatch((state) => {
      const above = state.routes.slice(last + 1);
      const routes = [...left(state.routes.slice(0, last + 1)), ...above];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    });
  };

  return {
    isOpen: () => openRoutes().some((route) => route.key === key),
    /** The key of the screen beneath this one. */
    findOpener: () => findBeneath()?.key,
    onReturn: (place: Place, opener = findBeneath()?.key) =>
      leave((routes) => routesAfterLogin(routes, { ...place, opener })),
    onSkipToHome: () => leave(onlyHome),
  };
}
