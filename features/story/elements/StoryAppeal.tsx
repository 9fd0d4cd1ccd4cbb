import { isSubscriberOnly, showSubscription } from "../../../data/config/features";
import { SubscriptionAppealCTA } from "../inserts/SubscriptionAppealCTA";
import type { ElementProps } from "./ElementProps";

/** Subscription appeal: asks users without a subscription to subscribe. */
export function StoryAppeal({ element, isSubscribbedUser }: ElementProps) {
  return isSubscribbedUser || isSubscriberOnly || !showSubscription ? null : (
    <SubscriptionAppealCTA element={element} />
  );
}
