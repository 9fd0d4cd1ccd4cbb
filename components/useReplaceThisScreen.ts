import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

import type { RouteParams } from "../data/records/routes";

type Stack = NativeStackNavigationProp<RouteParams>;

/**
 * For a screen that is done with: gives its place to another one, or to none. Its own place, wherever that is by then:
 * the reader may have opened something above it, or have left it, before an answer came.
 */
export function useReplaceThisScreen() {
  const { getState, dispatch } = useNavigation<Stack>();
  const { key: source } = useRoute();
  return (...[screen, params]: Parameters<Stack["replace"]> | []) => {
    const { key: target, routes } = getState();
    if (!routes.some(({ key }) => key === source)) return;
    dispatch({ ...(screen ? StackActions.replace(screen, params) : StackActions.pop()), source, target });
  };
}
