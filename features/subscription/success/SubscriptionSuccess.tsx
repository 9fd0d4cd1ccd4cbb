import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";
import { useEffect } from "react";

import { ScrollPage } from "../../../components/ScrollPage";
import type { RouteParams } from "../../../data/records/routes";
import { postPurchaseFlow } from "../purchase/postPurchaseFlow";
import { purchaseResults } from "../purchase/purchaseResults";
import { ThankYouContent } from "./ThankYouContent";
import { useSkipCheckoutOnBack } from "./useSkipCheckoutOnBack";

/**
 * The thank-you page. Links can open it, too, so it only shows purchases that the subscription platform has confirmed.
 */
export function SubscriptionSuccess() {
  const { params } = useRoute<RouteProp<RouteParams, "SubscriptionSuccess">>();
  const { goBack } = useNavigation();
  const id = params?.purchase ?? "";
  const successfulPurchase = purchaseResults.successful.useValue().find(({ purchase }) => purchase.id === id);
  useSkipCheckoutOnBack(Boolean(successfulPurchase));
  useEffect(() => () => postPurchaseFlow.close(id), [id]); // also runs when the user leaves the page with the back button

  return (
    <ScrollPage>{successfulPurchase ? <ThankYouContent {...successfulPurchase} onClose={goBack} /> : null}</ScrollPage>
  );
}
