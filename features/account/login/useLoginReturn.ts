import { CommonActions, useNavigation, useRoute, type NavigationState } from "@react-navigation/native";

import { tellAtOnce } from "../../../data/store/tree";
import { onlyHome, routesAfterLogin } from "./routesAfterLogin";

type Place = Omit<Parameters<typeof routesAfterLogin>[1], "opener">;
type Routes = ReturnType<typeof onlyHome>;

/** The ways out of the login. The screens that stay open stay as they were. */
export function useLoginReturn() {
  const { dispatch, getState } = useNavigation();
  const { key } = useRoute();

  const leave = (left: (routes: NavigationState["routes"]) => Routes) => {
    const { routes: open } = getState() as NavigationState;
    if (!open.some((route) => route.key === key)) return; // the reader went on without waiting
    tellAtOnce(); // the screen beneath still greets a guest
    dispatch((state) => {
      const routes = left(state.routes);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    });
  };

  /** The key of the screen beneath this one. */
  const findOpener = () => {
    const { routes } = getState() as NavigationState;
    return routes[routes.findIndex((route) => route.key === key) - 1]?.key;
  };

  return {
    findOpener,
    onReturn: (place: Place, opener = findOpener()) =>
      leave((routes) => routesAfterLogin(routes, { ...place, opener })),
    onSkipToHome: () => leave(onlyHome),
  };
}
