/** @import { PushMessage } from "../../platform/vendors/pushMessaging" */
/** @import { EngagementEvent } from "../../platform/vendors/engagementEvents" */
/** @import { DeviceType } from "./devices" */

/**
 * Returns the event that the engagement SDK reports for a tapped push notification. Its payload differs by platform.
 * @param {PushMessage} message
 * @param {DeviceType} device
 * @returns {EngagementEvent}
 */
export const toPushClickEvent = ({ data }, device) => ({
  name: "pushClicked",
  payload: device === "android" ? { payload: data } : { moengage: { screenData: data } },
});

/**
 * Returns the event that the engagement SDK reports for a tapped in-app campaign.
 * @param {PushMessage} message
 * @returns {EngagementEvent}
 */
export const toCampaignClickEvent = ({ data }) => ({
  name: "inAppCampaignClicked",
  action: { actionType: "navigation", navigationType: "screen", keyValuePair: data },
});
