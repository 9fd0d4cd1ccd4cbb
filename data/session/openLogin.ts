import type { RouteNavigation } from "../contexts";
import { routeNavigation } from "../state/shared";
import { changeDashboard } from "../store/tree";

/** Shows the prompt to log in, which the root draws over every screen, and notes where a login leads back to. */
export function openLogin(
  { type, ...place }: RouteNavigation & { type?: string } = {},
  setRouteNavigation: (place: RouteNavigation) => void = routeNavigation.set,
) {
  setRouteNavigation(place);
  changeDashboard((dashboard) => ({
    ...dashboard,
    showLogin: true,
    loginType: type ?? null,
    navigateTo: place.navigateTo ?? null,
    navigateParams: { ...place.navigateParams },
  }));
}
