import type { RouteAfterLogin } from "../contexts";
import { routeNavigation } from "../state/globalState";
import { changeStoreState } from "../store/storeState";

/**
 * Opens the login prompt, and saves the route that opens after the login. `type` is the reason, e.g. "play podcast".
 */
export function openLogin(
  { type, ...returnTo }: RouteAfterLogin & { type?: string } = {},
  setRouteNavigation: (returnTo: RouteAfterLogin) => void = routeNavigation.set,
) {
  setRouteNavigation(returnTo);
  changeStoreState((storeState) => ({
    ...storeState,
    showLogin: true,
    loginType: type ?? null,
    navigateTo: returnTo.navigateTo ?? null,
    navigateParams: { ...returnTo.navigateParams },
  }));
}
