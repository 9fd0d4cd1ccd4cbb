import { ACCESS_TYPE_KEY_ID } from "../config/settings";
import { request } from "../store/request";

/** What every screen with campaigns asks for. */
export const campaignsAsked = { request: { query: { key: ACCESS_TYPE_KEY_ID } } };

/** After a contribution the bars of all screens that are open have to move. */
export async function renewCampaigns() {
  for (;;) {
    const { isStopped } = await request("GET_CAMPAIGN_LIST_API", { dontUpdateReducerOnError: true, ...campaignsAsked });
    if (!isStopped) return; // the payment's screen stops what it had asked for when it closes
  }
}
