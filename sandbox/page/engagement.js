/** @import { PushMessage } from "../../platform/vendors/pushMessaging" */
/** @import { EngagementEvent } from "../../platform/vendors/engagementEvents" */

/**
 * What the engagement service's kit reports when a reader taps its push, in the form of their phone.
 * @param {PushMessage} message
 * @param {string} platform
 * @returns {EngagementEvent}
 */
export const toPushClickEvent = ({ data }, platform) => ({
  name: "pushClicked",
  payload: platform === "ios" ? { moengage: { screenData: data } } : { payload: data },
});

/**
 * The same for a tap on a campaign inside the app.
 * @param {PushMessage} message
 * @returns {EngagementEvent}
 */
export const toCampaignClickEvent = ({ data }) => ({
  name: "inAppCampaignClicked",
  action: { actionType: "navigation", navigationType: "screen", keyValuePair: data },
});
