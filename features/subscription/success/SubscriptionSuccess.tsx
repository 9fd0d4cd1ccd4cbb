import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";
import { useEffect } from "react";

import { ScrollPage } from "../../../components/ScrollPage";
import type { RouteParams } from "../../../data/records/routes";
import { useScreenContext } from "../../../theme/shell/useScreenContext";
import { finishing } from "../purchase/finishing";
import { purchaseNews } from "../purchase/news";
import { Thanks } from "./Thanks";
import { useWayOn } from "./useWayOn";

/** Thanks for what the platform has confirmed, and for nothing else: a link can open this page, too. */
export function SubscriptionSuccess() {
  const { params } = useRoute<RouteProp<RouteParams, "SubscriptionSuccess">>();
  const { goBack } = useNavigation();
  useScreenContext("SubscriptionSuccess");
  const id = params?.purchase ?? "";
  const finished = purchaseNews.finished.useValue().find(({ purchase }) => purchase.id === id);
  useWayOn(Boolean(finished));
  useEffect(() => () => finishing.close(id), [id]); // whichever way the reader leaves

  return <ScrollPage>{finished ? <Thanks {...finished} onClose={goBack} /> : null}</ScrollPage>;
}
