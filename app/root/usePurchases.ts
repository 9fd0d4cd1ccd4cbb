import { StackActions } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { isReadyRef, navigationRef, push } from "../../data/navigationHandle";
import type { RouteName } from "../../data/records/routes";
import { reportProblem } from "../../data/reportProblem";
import { renewSubscriptions } from "../../data/session/subscriptions";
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
    return onInFront(() => {
      takeUp();
      renewSubscriptions({ isQuiet: true }).catch(reportProblem); // readers subscribe on the website, too
    });
  }, [reader, isOnline]);

  const news = purchaseNews.finished.useValue().find(({ isClosed, isShown }) => !isClosed && !isShown);
  const canShow = Boolean(news) && !entrances.includes(route) && route !== "SubscriptionSuccess";
  const show = useEffectEvent(() => {
    if (!news || !isReadyRef.current) return;
    const { id } = news.purchase;
    purchaseNews.finished.set((all) =>
      all.map((each) => (each.purchase.id === id ? { ...each, isShown: true } : each)),
    );
    const thanks = ["SubscriptionSuccess", { purchase: id }] as const;
    if (route === "SubsPaymentDetail") navigationRef.dispatch(StackActions.replace(...thanks));
    else push(...thanks);
  });
  useEffect(() => {
    if (canShow) show();
  }, [canShow]);
}
