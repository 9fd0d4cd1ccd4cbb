import type { RouteNavigation } from "../contexts";
import { routeNavigation } from "../state/globalState";
import { changeDashboard } from "../store/dashboardState";

/** Shows the prompt to log in, which the root draws over every screen, and notes where a login leads back to. */
export function openLogin(
  { type, ...returnTo }: RouteNavigation & { type?: string } = {},
  setRouteNavigation: (returnTo: RouteNavigation) => void = routeNavigation.set,
) {
  setRouteNavigation(returnTo);
  changeDashboard((dashboard) => ({
    ...dashboard,
    showLogin: true,
    loginType: type ?? null,
    navigateTo: returnTo.navigateTo ?? null,
    navigateParams: { ...returnTo.navigateParams },
  }));
}
