import { isRouteName, isTabName } from "../../../data/records/routes";

interface Route {
  key?: string;
  name: string;
  params?: object;
}

interface LoginReturnTarget {
  /** A screen or tab, or just anything for the screen that asked. */
  navigateTo?: unknown;
  navigateParams?: object;
  /** The key of the screen that asked for the login. */
  opener?: string;
}

/** Home as it was left, with nothing above it; a new one where there is none. */
export function keepOnlyHome(routes: readonly Route[]): readonly Route[] {
  const home = routes.find(({ name }) => name === "Home");
  return [home ?? { name: "Home" }];
}

/** The screens that a login leaves open, the one in front last: none of those that it took. */
export function getRoutesAfterLogin(
  routes: readonly Route[],
  { navigateTo, navigateParams, opener }: LoginReturnTarget,
): readonly Route[] {
  const openerIndex = routes.findIndex(({ key }) => key !== undefined && key === opener);
  if (navigateTo && openerIndex >= 0) return routes.slice(0, openerIndex + 1);

  const [home] = keepOnlyHome(routes) as [Route];
  if (isTabName(navigateTo)) return [{ ...home, params: { screen: navigateTo, params: navigateParams } }];
  return isRouteName(navigateTo) ? [home, { name: navigateTo, params: navigateParams }] : [home];
}
