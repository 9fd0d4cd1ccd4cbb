import { useIsFocused, useRoute, type RouteProp } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { ScrollPage } from "../../../components/ScrollPage";
import type { RouteParams } from "../../../data/records/routes";
import { backKey } from "../../../platform/screen/backKey";
import { useScreenContext } from "../../../theme/shell/useScreenContext";
import { finishing } from "../purchase/finishing";
import { purchaseNews } from "../purchase/news";
import { Thanks } from "./Thanks";
import { useWayOn } from "./useWayOn";

/** Thanks for what the platform has confirmed, and for nothing else: without it, as a link opens it, the page gives way. */
export function SubscriptionSuccess() {
  const { params } = useRoute<RouteProp<RouteParams, "SubscriptionSuccess">>();
  const id = params?.purchase ?? "";
  const isFocused = useIsFocused();
  const goOn = useWayOn();
  useScreenContext("SubscriptionSuccess");
  const finished = purchaseNews.finished.useValue().find(({ purchase }) => purchase.id === id);

  const giveWay = useEffectEvent(goOn);
  const isThere = Boolean(finished);
  useEffect(() => {
    if (!isThere) giveWay();
  }, [isThere]);

  useEffect(() => () => finishing.close(id), [id]); // whichever way the reader leaves
  useEffect(() => {
    if (!isFocused) return;
    return backKey.add(() => {
      goOn();
      return true;
    });
  });

  return <ScrollPage onBack={goOn}>{finished ? <Thanks {...finished} onClose={goOn} /> : null}</ScrollPage>;
}
