import { isSubscriberOnly, showGiftSubscription, showSubscription } from "../../data/config/features";
import { showNudgeModal } from "../../data/state/globalState";

/** Nudges that the app shows automatically: sheets that suggest a subscription, either for the user or as a gift. */
export type NudgeType = "subscription_notification" | "gift_subscrption_remainder";

/** Subscribers see the gift nudge, everybody else the subscription nudge. */
export function getNudgeType(isSubscriber: boolean): NudgeType | undefined {
  if (isSubscriberOnly) return undefined;
  if (isSubscriber) return showGiftSubscription ? "gift_subscrption_remainder" : undefined;
  return showSubscription ? "subscription_notification" : undefined;
}

export const showNudge = (nudgeType: NudgeType) => showNudgeModal.set({ message: { event_type: nudgeType } });
