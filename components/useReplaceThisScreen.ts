import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

import type { RouteParams } from "../data/records/routes";

type StackNavigation = NativeStackNavigationProp<RouteParams>;

/**
 * Returns a function that replaces the calling screen, or closes it when called without arguments. Works even if the
 * user has opened another screen above it, and does nothing if it has already closed.
 */
export function useReplaceThisScreen() {
  const { getState, dispatch } = useNavigation<StackNavigation>();
  const { key: source } = useRoute();
  return (...[screen, params]: Parameters<StackNavigation["replace"]> | []) => {
    const { key: target, routes } = getState();
    if (!routes.some(({ key }) => key === source)) return;
    dispatch({ ...(screen ? StackActions.replace(screen, params) : StackActions.pop()), source, target });
  };
}
