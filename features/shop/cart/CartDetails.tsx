import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";

import { ContainerView } from "../../../components/ContainerView";
import { useFailureToast } from "../../../components/form/useFailureToast";
import { openLogin } from "../../../data/session/openLogin";
import { useUserStatus } from "../../../data/session/useUserStatus";
import { useCart } from "../../../data/state/useCart";
import { getOrFetchAddresses } from "../address/getOrFetchAddresses";
import { CartDetailsLayout } from "./CartDetailsLayout";
import { logCartEvent } from "./logCartEvent";
import { useCartActionsHook } from "./useCartActionsHook";
import { useCartRequest } from "./useCartRequest";

const returnTo = { navigateTo: "CartDetails" };

/** Shows the cart, with a button to the checkout. */
export function CartDetails() {
  const { navigate, isFocused } = useNavigation();
  const failureToast = useFailureToast();
  const { isSignedIn } = useUserStatus();
  const { result, refetch } = useCartRequest();
  const { checkout, variantIdsWithPendingChange } = useCart();
  const { onUpdateQuantity } = useCartActionsHook(returnTo);
  const [isLoadingAddresses, setIsLoadingAddresses] = useState(false);

  const isSynced = !variantIdsWithPendingChange.length; // during a change, the total is outdated
  const logCartView = useEffectEvent(() => logCartEvent("viewCart", checkout));
  useEffect(() => {
    if (isSynced) logCartView();
  }, [isSynced, checkout.totalPrice?.amount, checkout.lineItems.length]);

  /** Opens the address form first if the user has no address yet. */
  async function onCheckout() {
    if (!isSignedIn) return openLogin({ type: "cart", ...returnTo });
    setIsLoadingAddresses(true);
    const addresses = await getOrFetchAddresses();
    setIsLoadingAddresses(false);
    if (!isFocused()) return; // the user has already left the screen
    if (!addresses) failureToast();
    else if (addresses.length) navigate("Checkout");
    else navigate("AddAddress", { navigateTo: "Checkout" });
  }

  return (
    <ContainerView>
      <CartDetailsLayout
        checkout={checkout}
        variantIdsWithPendingChange={variantIdsWithPendingChange}
        result={result}
        onRefresh={refetch}
        onUpdateQuantity={onUpdateQuantity}
        isLoadingAddresses={isLoadingAddresses}
        onCheckout={() => void onCheckout()}
      />
    </ContainerView>
  );
}
