import { useNavigation } from "@react-navigation/native";

import type { RouteAfterLogin } from "../../../data/contexts";
import { openLogin } from "../../../data/session/openLogin";
import { getUserStatus } from "../../../data/session/useUserStatus";
import { addToCart, updateQuantity } from "./cart";

/** Returns actions that require a login. Guests are asked to log in first, and then return to `returnTo`. */
export function useCartActionsHook(returnTo: RouteAfterLogin) {
  const { navigate } = useNavigation();
  const requireLogin =
    <Args extends unknown[]>(action: (...args: Args) => unknown) =>
    (...args: Args) => {
      if (getUserStatus().isSignedIn) action(...args);
      else openLogin({ type: "cart", ...returnTo });
    };
  return {
    onAddToCart: requireLogin(addToCart),
    onUpdateQuantity: requireLogin(updateQuantity),
    onGoToCart: requireLogin(() => navigate("CartDetails")),
  };
}

export type CartActions = ReturnType<typeof useCartActionsHook>;
