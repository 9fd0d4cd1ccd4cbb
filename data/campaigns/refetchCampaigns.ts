import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import { requestUntilComplete } from "../store/requestUntilComplete";

export const campaignListOptions = { request: { query: { key: ACCESS_TYPE_KEY_ID } } };

/**
 * Updates the progress bars of all open screens after a contribution. The payment screen cancels its own request when it
 * closes, so this request is repeated until it completes.
 */
export const refetchCampaigns = () =>
  requestUntilComplete("GET_CAMPAIGN_LIST_API", { dontUpdateReducerOnError: true, ...campaignListOptions });
