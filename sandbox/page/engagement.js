/** @import { PushMessage } from "../../platform/vendors/pushMessaging" */
/** @import { EngagementReport } from "../../platform/vendors/engagementReports" */

/**
 * What the engagement service's kit reports when a reader taps its push, in the form of their phone.
 * @param {PushMessage} message
 * @param {string} platform
 * @returns {EngagementReport}
 */
export const tappedPush = ({ data }, platform) => ({
  name: "pushClicked",
  payload: platform === "ios" ? { moengage: { screenData: data } } : { payload: data },
});

/**
 * The same for a tap on a campaign inside the app.
 * @param {PushMessage} message
 * @returns {EngagementReport}
 */
export const tappedCampaign = ({ data }) => ({
  name: "inAppCampaignClicked",
  action: { actionType: "navigation", navigationType: "screen", keyValuePair: data },
});
