import { StackActions } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { isReadyRef, navigationRef, push } from "../../data/navigationHandle";
import type { RouteName } from "../../data/records/routes";
import { reportProblem } from "../../data/reportProblem";
import { useReader } from "../../data/session/useReader";
import { currentRoute } from "../../data/state/shared";
import { useOnline } from "../../data/state/useOnline";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { purchaseNews } from "../../features/subscription/purchase/news";
import { onInFront } from "../../platform/device/inFront";

/** No thanks on the way in. */
const entrances: readonly string[] = [
  "SplashScreen",
  "OnBoardingScreen",
  "Auth",
  "LoginPhone",
  "Otp",
  "ChangePassword",
] satisfies RouteName[];

/** The purchase is fetched only when one was left unfinished. */
async function takeUpWhatIsLeft() {
  if (!(await deviceStorage.getItem("purchases"))) return;
  const { takeUp } = await import("../../features/subscription/purchase/checkout");
  await takeUp();
}

/** Goes on with purchases that something has cut short, and leads to the thanks wherever the reader is by then. */
export function usePurchases() {
  const { isSignedIn } = useReader();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const isOnline = useOnline();
  const route = currentRoute.useValue();
  const reader = isSignedIn ? profile.id : undefined;

  useEffect(() => {
    purchaseNews.reader.set(String(reader ?? ""));
    if (!reader || !isOnline) return;
    const takeUp = () => void takeUpWhatIsLeft().catch(reportProblem);
    takeUp();
    return onInFront(takeUp);
  }, [reader, isOnline]);

  const isNews = purchaseNews.finished.useValue().some(({ isClosed }) => !isClosed);
  const canShow = isNews && !entrances.includes(route) && route !== "SubscriptionSuccess";
  const show = useEffectEvent(() => {
    if (!isReadyRef.current) return;
    if (route === "SubsPaymentDetail") navigationRef.dispatch(StackActions.replace("SubscriptionSuccess"));
    else push("SubscriptionSuccess");
  });
  useEffect(() => {
    if (canShow) show();
  }, [canShow]);
}
