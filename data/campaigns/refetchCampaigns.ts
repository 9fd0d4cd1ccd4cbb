import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import { requestUntilComplete } from "../store/requestUntilComplete";

/** What every screen with campaigns asks for. */
export const campaignListOptions = { request: { query: { key: ACCESS_TYPE_KEY_ID } } };

/**
 * After a contribution the bars of all screens that are open have to move. The payment's screen stops what it had asked
 * for when it closes.
 */
export const refetchCampaigns = () =>
  requestUntilComplete("GET_CAMPAIGN_LIST_API", { dontUpdateReducerOnError: true, ...campaignListOptions });
