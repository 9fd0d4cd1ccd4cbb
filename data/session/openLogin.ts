import type { RouteNavigation } from "../contexts";
import { routeNavigation } from "../state/globalState";
import { changeStoreState } from "../store/storeState";

/**
 * Opens the login prompt, and saves the route that opens after the login. `type` is the reason, e.g. "play podcast".
 */
export function openLogin(
  { type, ...returnTo }: RouteNavigation & { type?: string } = {},
  setRouteNavigation: (returnTo: RouteNavigation) => void = routeNavigation.set,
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
