import { useRoute, type RouteProp } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { ContainerView } from "../../../components/ContainerView";
import { HomeHeader } from "../../../components/header/HomeHeader";
import type { RouteParams } from "../../../data/records/routes";
import { WebPage } from "../../../platform/screen/WebPage";
import { useTheme } from "../../../theme/useTheme";
import { RequireLogin } from "../RequireLogin";
import { StorePurchase } from "./StorePurchase";

/** Shows the shop's web page with the status of an order. */
export function ShopifyOrderDetail() {
  const { orderDetailUrl = "" } = useRoute<RouteProp<RouteParams, "ShopifyOrderDetail">>().params ?? {};
  const { colors } = useTheme();
  if (!orderDetailUrl) return <StorePurchase />; // links without an order open the list of orders
  return (
    <RequireLogin>
      <ContainerView>
        <HomeHeader back showCTA={false} />
        <View style={[styles.page, { backgroundColor: colors.white }]}>
          <WebPage url={orderDetailUrl} />
        </View>
      </ContainerView>
    </RequireLogin>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
