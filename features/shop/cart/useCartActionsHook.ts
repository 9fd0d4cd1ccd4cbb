import { useNavigation } from "@react-navigation/native";

import type { RouteNavigation } from "../../../data/contexts";
import { openLogin } from "../../../data/session/openLogin";
import { readerNow } from "../../../data/session/useReader";
import { addToCart, updateQuantity } from "./cart";

/** What needs a login: everybody else is asked for theirs, and comes back to the place given. */
export function useCartActionsHook(returnTo: RouteNavigation) {
  const { navigate } = useNavigation();
  const ifKnown =
    <Asked extends unknown[]>(act: (...asked: Asked) => unknown) =>
    (...asked: Asked) => {
      if (readerNow().isSignedIn) act(...asked);
      else openLogin({ type: "cart", ...returnTo });
    };
  return {
    onAddToCart: ifKnown(addToCart),
    onUpdateQuantity: ifKnown(updateQuantity),
    onGoToCart: ifKnown(() => navigate("CartDetails")),
  };
}

export type CartActions = ReturnType<typeof useCartActionsHook>;
