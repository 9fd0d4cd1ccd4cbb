import { PlanCards } from "../../../components/plans/PlanCards";
import { usePlanChoice } from "../../../components/plans/usePlanChoice";
import { isSubscriberOnly, showSubscription } from "../../../data/config/features";
import { MoEngage } from "../../../data/engagement/MoEngage";
import { ScrollPage } from "../../../components/ScrollPage";
import { NotOffered } from "./NotOffered";
import { Reasons } from "./Reasons";
import { SupportMore } from "./SupportMore";
import { useOfferPage } from "./useOfferPage";

function SubscribePage() {
  const onBack = useOfferPage({
    route: "Subscribe",
    opened: { type: "visitSubscription", name: "visit_subscription_page" },
    left: "subscription_drop_out",
    engagement: { visit: MoEngage.Events.SUBSCRIPTION_PAGE_VISIT },
  });
  const { choose, pressed, question } = usePlanChoice({
    kind: "subscription",
    returnTo: { navigateTo: "Subscribe" },
  });
  return (
    <ScrollPage onBack={onBack}>
      <Reasons />
      <PlanCards kind="subscription" pressed={pressed} onChoose={choose} />
      <SupportMore withAppFaq />
      {question}
    </ScrollPage>
  );
}

/** The plans, why readers take one, and other ways to support the outlet. */
export function Subscribe() {
  return isSubscriberOnly || !showSubscription ? <NotOffered /> : <SubscribePage />;
}
