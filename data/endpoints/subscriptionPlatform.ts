import { ACCESS_TYPE_BASE_URL } from "../config/settings";
import type { Campaign } from "../records/campaign";
import type { SubscriptionGroup, UserSubscription } from "../records/subscription";
import { endpoints, of } from "./endpoint";
import { under, type PathValue } from "./pathSegment";

const catalogue = under(`${ACCESS_TYPE_BASE_URL}/api/v1/`);
const members = under(`${ACCESS_TYPE_BASE_URL}/api/access/v1/`);

/** Plans, the reader's subscriptions, and orders. */
export const subscriptionPlatform = endpoints({
  GET_CAMPAIGN_LIST_API: {
    method: "GET",
    url: catalogue`campaigns.json`,
    responseDataKey: "subscription_groups",
    kept: true,
    payload: of<readonly Campaign[]>(),
  },
  GET_SUBSCRIPTION_GROUPS_API: {
    method: "GET",
    url: catalogue`subscription_groups.json`,
    responseDataKey: "subscription_groups",
    kept: true,
    payload: of<readonly SubscriptionGroup[]>(),
  },
  GET_USER_SUBSCRIPTIONS_API: {
    method: "GET",
    url: members`members/me/subscriptions`,
    responseDataKey: "subscriptions",
    personal: true,
    payload: of<readonly UserSubscription[]>(),
  },
  PUT_CANCEL_SUBSCRIPTION_API: {
    method: "PUT",
    url: ({ subscriptionId }: { subscriptionId: PathValue }) =>
      members`members/me/subscriptions/${subscriptionId}/cancel`,
    kept: true,
    personal: true,
  },
  CREATE_SUBSCRIPTION_ORDER_PREVIEW_API: {
    method: "POST",
    url: members`members/me/subscriptions/preview`,
    kept: true,
    personal: true,
  },
  CREATE_SUBSCRIPTION_ORDER_API: {
    method: "POST",
    url: members`members/me/subscriptions`,
    kept: true,
    personal: true,
  },
});
