import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type ParamListBase,
} from "@react-navigation/native";

/** For code that is no screen. The root attaches its container. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** True from the container's first report until the root closes. */
export const isReadyRef: { current: boolean | null } = { current: null };

const isReady = () => isReadyRef.current === true && navigationRef.isReady();

/** A new entry on top, even when the route is already open. */
export function push(name: string, params?: object) {
  if (isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

/** Returns to the route where it is open. */
export function navigate(name: string, params?: object, isPush = false) {
  if (isPush) push(name, params);
  else if (isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
}
