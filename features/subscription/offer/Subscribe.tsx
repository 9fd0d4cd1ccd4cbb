import { ScrollPage } from "../../../components/ScrollPage";
import { PlanCards } from "../../../components/plans/PlanCards";
import { usePlanSelection } from "../../../components/plans/usePlanSelection";
import { isSubscriberOnly, showSubscription } from "../../../data/config/features";
import { MoEngage } from "../../../data/engagement/MoEngage";
import { OfferFooter } from "./OfferFooter";
import { ReasonsToSubscribe } from "./ReasonsToSubscribe";
import { SubscriptionsUnavailable } from "./SubscriptionsUnavailable";
import { useOfferAnalytics } from "./useOfferAnalytics";

function SubscribePage() {
  const onBack = useOfferAnalytics({
    visitEvent: { type: "visitSubscription", name: "visit_subscription_page" },
    exitEventName: "subscription_drop_out",
    moEngageEventNames: { visit: MoEngage.Events.SUBSCRIPTION_PAGE_VISIT },
  });
  const { selectPlan, pendingPlanId, confirmModal } = usePlanSelection({
    kind: "subscription",
    returnTo: { navigateTo: "Subscribe" },
  });
  return (
    <ScrollPage onBack={onBack}>
      <ReasonsToSubscribe />
      <PlanCards kind="subscription" pendingPlanId={pendingPlanId} onSelect={selectPlan} />
      <OfferFooter hasAppSubscriptionFaq />
      {confirmModal}
    </ScrollPage>
  );
}

/** Screen on which the user selects a subscription plan. */
export function Subscribe() {
  return isSubscriberOnly || !showSubscription ? <SubscriptionsUnavailable /> : <SubscribePage />;
}
