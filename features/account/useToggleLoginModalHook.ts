import { useContext, type ContextType } from "react";

import { RouteNavigationContext } from "../../data/contexts";
import { openLogin } from "../../data/session/openLogin";
import { DASHBOARD_REDUCER, useMutateReducer, useQuery } from "../../data/store";

/** Opens and closes the login prompt, and stores the route to open after the login. */
export function useToggleLoginModalHook(contextOverride: ContextType<typeof RouteNavigationContext> = {}) {
  const contextValue = useContext(RouteNavigationContext);
  const { navigateTo, navigateParams } = contextOverride.routeNavigation ?? contextValue.routeNavigation ?? {};
  const updateStoreFields = useMutateReducer(DASHBOARD_REDUCER);
  const loginState = useQuery(DASHBOARD_REDUCER, {
    requiredKey: ["isLoggedIn", "isAXLoggedIn", "showLogin", "loginType", "showSubscribeModal"],
  });

  return {
    ...loginState,
    navigateTo,
    navigateParams,
    onOpenLogin: (options?: Parameters<typeof openLogin>[0]) => openLogin(options, contextOverride.setRouteNavigation),
    onCloseLogin: () => updateStoreFields(() => ({ showLogin: false, loginType: null })),
    onOpenSubscribe: () => updateStoreFields(() => ({ showSubscribeModal: true })),
    onCloseSubscribe: () => updateStoreFields(() => ({ showSubscribeModal: false })),
  };
}
