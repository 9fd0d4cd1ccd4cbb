import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type ParamListBase,
} from "@react-navigation/native";

/** For navigation outside of components. The root component attaches it to the `NavigationContainer`. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** True from `onReady` of the container until the app unmounts. */
export const isReadyRef: { current: boolean | null } = { current: null };

const isReady = () => isReadyRef.current === true && navigationRef.isReady();

/** Opens a new screen, even if the route is already open. */
export function push(name: string, params?: object) {
  if (isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

/** Opens a route. If it is already open, goes back to it, unless `shouldPush` is true. */
export function navigate(name: string, params?: object, shouldPush = false) {
  if (shouldPush) push(name, params);
  else if (isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
}
