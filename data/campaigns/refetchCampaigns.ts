import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import { requestUntilAnswered } from "../store/requestUntilAnswered";

export const campaignListOptions = { request: { query: { key: ACCESS_TYPE_KEY_ID } } };

/**
 * Refetches the campaigns after a contribution, to update the progress bars on all open screens. When the payment
 * screen closes, it cancels all pending requests for campaigns, including this one. The request is therefore repeated
 * until it completes.
 */
export const refetchCampaigns = () =>
  requestUntilAnswered("GET_CAMPAIGN_LIST_API", { dontUpdateReducerOnError: true, ...campaignListOptions });
