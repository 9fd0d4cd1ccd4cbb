import { useIsFocused, useNavigation, useRoute, type RouteProp } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { useEffect, useEffectEvent } from "react";

import { ContainerView } from "../../../components/ContainerView";
import { isRouteName, type RouteParams } from "../../../data/records/routes";
import { backHandler } from "../../../platform/screen/backHandler";
import { RequireLogin } from "../RequireLogin";
import { StorePurchaseLayout } from "./StorePurchaseLayout";
import { useKestoStoreOrdersHook } from "./useKestoStoreOrdersHook";

function Orders() {
  const { navigateTo } = useRoute<RouteProp<RouteParams, "StorePurchase">>().params ?? {};
  const { navigate, popTo, goBack } = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const isFocused = useIsFocused();
  const { kestoStoreOrders, result, refetch, isRefresh } = useKestoStoreOrdersHook();

  const leaveScreen = () => (isRouteName(navigateTo) ? popTo(navigateTo as "Home") : goBack());
  const handleBackButton = useEffectEvent(() => {
    leaveScreen();
    return true;
  });
  useEffect(() => {
    if (isFocused) return backHandler.add(() => handleBackButton());
  }, [isFocused]);

  return (
    <ContainerView>
      <StorePurchaseLayout
        kestoStoreOrders={kestoStoreOrders}
        result={result}
        isRefresh={isRefresh}
        onRefresh={() => refetch({ refresh: true })}
        onBack={leaveScreen}
        onExplore={() => navigate("KestoStore")}
        onCardPress={({ order_status_url: orderDetailUrl }) => {
          if (orderDetailUrl) navigate("ShopifyOrderDetail", { orderDetailUrl });
        }}
      />
    </ContainerView>
  );
}

/** The purchase history of the shop: lists the user's orders. */
export const StorePurchase = () => (
  <RequireLogin>
    <Orders />
  </RequireLogin>
);
