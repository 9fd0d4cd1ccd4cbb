import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

import type { RouteParams } from "../data/records/routes";

type StackNavigation = NativeStackNavigationProp<RouteParams>;

/**
 * Returns a function that replaces the calling screen, or closes it when called without arguments. Works even if the
 * user has opened another screen above it. Does nothing if the calling screen has already closed.
 */
export function useReplaceThisScreen() {
  const { getState, dispatch } = useNavigation<StackNavigation>();
  const { key: source } = useRoute();
  return (...[screen, params]: Parameters<StackNavigation["replace"]> | []) => {
    const { key: target, routes } = getState();
    if (!routes.some(({ key }) => key === source)) return;
    // Without `source`, React Navigation would replace or close the focused screen.
    dispatch({ ...(screen ? StackActions.replace(screen, params) : StackActions.pop()), source, target });
  };
}
