import { platformName } from "../../platform/device/platformName";

/** If true, only existing subscribers can use the app, and it doesn't offer subscriptions, gifts or contributions. */
export const isSubscriberOnly: boolean = false;
export const subscriberOnlyMessage =
  "Oops! You don’t have an active subscription and you can’t subscribe in the app. Come back once you have subscribed to use the app.";

/** True if the app offers subscriptions. */
export const showSubscription: boolean = true;
/** True if the app offers gift subscriptions. */
export const showGiftSubscription: boolean = true;
/** True if the app offers contributions to campaigns, which fund reporting projects and court cases. */
export const showCampaign = platformName === "android";
/** True if the app offers subscriptions for students. */
export const showStudentSubscription = platformName === "android";
export { GIFT_SUBSCRIPTION_ROUTE } from "../records/routes";
