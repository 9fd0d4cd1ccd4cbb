import { MoEngage } from "../../data/engagement/MoEngage";
import { isTabName } from "../../data/records/routes";
import { getIn, isFields, own, type Fields } from "../../data/store/fields";
import { platformName } from "../../platform/device/platformName";
import type { EngagementReport } from "../../platform/vendors/engagementReports";
import { handleUrl, openOnceHome } from "../links/handleUrl";
import type { MessageData } from "./destinationOfMessage";
import { onClickNotification } from "./messages";

const { Events, captureEvent } = MoEngage;

const dataIn = (value: unknown) => (isFields(value) ? (value as MessageData) : {});

/** A campaign may also name a tab. */
export function onMoengageClickNotification({ data }: { data: MessageData }) {
  const { routeName } = data;
  if (!isTabName(routeName)) return onClickNotification({ data });
  openOnceHome({ name: routeName, params: data });
}

function pushClicked(payload: Fields) {
  // The kit opens such an address by itself.
  if (payload.gcm_webUrl || getIn(payload, ["app_extra", "moe_deeplink"]))
    return captureEvent(Events.MOENGAGE_PUSH_CLICKED, { type: "deep_linking", ...payload });
  const message = {
    data: dataIn(platformName === "ios" ? getIn(payload, ["moengage", "screenData"]) : own(payload, "payload")),
  };
  captureEvent(Events.MOENGAGE_PUSH_CLICKED, message);
  void onMoengageClickNotification(message);
}

function campaignClicked(action: Fields) {
  const { actionType, navigationType, navigationUrl, keyValuePair } = action;
  const isScreen = actionType === "navigation" && navigationType === "screen";
  if (!isScreen && navigationType !== "deep_linking") return;
  captureEvent(Events.INAPP_CLICKED, action);
  if (isScreen) void onMoengageClickNotification({ data: dataIn(keyValuePair) });
  else if (typeof navigationUrl === "string") handleUrl(navigationUrl);
}

/** Records what readers do with pushes and campaigns of the engagement service, and opens what these name. */
export function onEngagementReport(report: EngagementReport) {
  if (report.name === "pushClicked") pushClicked(report.payload);
  else if (report.name === "inAppCampaignClicked") campaignClicked(report.action);
  else if (report.name === "inAppCampaignShown") captureEvent(Events.INAPP_SHOWN, report.action);
  else if (report.name === "inAppCampaignDismissed") captureEvent(Events.INAPP_DISMISSED, report.action);
}
