import { MoEngage } from "../../data/engagement/MoEngage";
import { isTabName } from "../../data/records/routes";
import { getIn, isPlainObject, getField, type PlainObject } from "../../data/store/plainObject";
import { platformName } from "../../platform/device/platformName";
import type { EngagementEvent } from "../../platform/vendors/engagementEvents";
import { handleUrl, openWhenHomeReady } from "../links/handleUrl";
import type { MessageData } from "./getMessageDestination";
import { onClickNotification } from "./messages";

const { Events, captureEvent } = MoEngage;

const toMessageData = (value: unknown) => (isPlainObject(value) ? (value as MessageData) : {});

/** Opens the destination of a MoEngage notification or campaign. Unlike other notifications, these can open a tab. */
export function onMoengageClickNotification({ data }: { data: MessageData }) {
  const { routeName } = data;
  if (!isTabName(routeName)) return onClickNotification({ data });
  openWhenHomeReady({ name: routeName, params: data });
}

function handlePushClick(payload: PlainObject) {
  // The SDK opens these URLs itself.
  if (payload.gcm_webUrl || getIn(payload, ["app_extra", "moe_deeplink"]))
    return captureEvent(Events.MOENGAGE_PUSH_CLICKED, { type: "deep_linking", ...payload });
  const message = {
    data: toMessageData(
      platformName === "ios" ? getIn(payload, ["moengage", "screenData"]) : getField(payload, "payload"),
    ),
  };
  captureEvent(Events.MOENGAGE_PUSH_CLICKED, message);
  void onMoengageClickNotification(message);
}

function handleCampaignClick(action: PlainObject) {
  const { actionType, navigationType, navigationUrl, keyValuePair } = action;
  const opensScreen = actionType === "navigation" && navigationType === "screen";
  if (!opensScreen && navigationType !== "deep_linking") return;
  captureEvent(Events.INAPP_CLICKED, action);
  if (opensScreen) void onMoengageClickNotification({ data: toMessageData(keyValuePair) });
  else if (typeof navigationUrl === "string") handleUrl(navigationUrl);
}

/** Logs taps on the engagement service's push notifications and campaigns, and opens their destinations. */
export function handleEngagementEvent(event: EngagementEvent) {
  if (event.name === "pushClicked") handlePushClick(event.payload);
  else if (event.name === "inAppCampaignClicked") handleCampaignClick(event.action);
  else if (event.name === "inAppCampaignShown") captureEvent(Events.INAPP_SHOWN, event.action);
  else if (event.name === "inAppCampaignDismissed") captureEvent(Events.INAPP_DISMISSED, event.action);
}
