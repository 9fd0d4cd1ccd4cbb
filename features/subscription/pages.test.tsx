import { PlanCards } from "../../components/plans/PlanCards";
import type { UserSubscription } from "../../data/records/subscription";
import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { ReasonsToSubscribe } from "./offer/ReasonsToSubscribe";
import { SubscriptionCard } from "./own/SubscriptionCard";
import { PaymentLayout } from "./payment/PaymentLayout";

const doNothing = () => undefined;
const plan = { id: 2102, title: "Monthly", price_cents: 30_000, price_currency: "INR" };
const subscription: UserSubscription = {
  id: 1,
  active: true,
  status: "active",
  end_timestamp: "2027-09-23T12:00:00Z",
  plan_occurrence: "Recurring",
  plan_name: "Annual",
  plan_amount_cents: 300_000,
  group_name: "Brakken",
  gifter: { name: "Asha" },
};

testFollowsSettings(
  <>
    <ReasonsToSubscribe />
    <PlanCards kind="student" pendingPlanId="" onSelect={doNothing} />
    <SubscriptionCard showStatus subscription={subscription} onCancel={doNothing} />
    <PaymentLayout
      planDetails={{ plan, kind: "subscription", group: { id: 114, name: "Brakken" } }}
      profile={{}}
      checkoutState={{
        status: "unconfirmed",
        price: { cents: 30_000, currency: "INR" },
        paymentId: "pay-1",
        message: "",
      }}
      paymentMethod={{ value: "stripe", providers: ["stripe", "razorpay"], onChange: doNothing }}
      previewOrderLoader={false}
      orderLoader={false}
      onCreatePreviewOrder={doNothing}
      onCreateOrder={doNothing}
    />
  </>,
);
