import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import { requestUntilComplete } from "../store/requestUntilComplete";

export const campaignListOptions = { request: { query: { key: ACCESS_TYPE_KEY_ID } } };

/**
 * Updates the progress bars of all open screens after a contribution. Repeats the request if the closing payment screen
 * cancels it.
 */
export const refetchCampaigns = () =>
  requestUntilComplete("GET_CAMPAIGN_LIST_API", { dontUpdateReducerOnError: true, ...campaignListOptions });
