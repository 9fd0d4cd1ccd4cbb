import { notificationEventConfig } from "../../data/config/notificationEvents";
import { changeDashboard } from "../../data/store/dashboardState";
import { isFirstPartyUrl } from "../../data/utilities/isFirstPartyUrl";
import { isHttpUrl } from "../../platform/links/linkSchemes";
import { links } from "../../platform/links/links";
import type { PushMessage } from "../../platform/vendors/pushMessaging";
import { getLinkDestination } from "../links/getLinkDestination";
import { openWhenHomeReady } from "../links/handleUrl";
import { getMessageDestination } from "./getMessageDestination";

const show = (pushNotificationMessage: Partial<PushMessage>, as?: "toast" | "nudge") =>
  changeDashboard((dashboard) => ({
    ...dashboard,
    pushNotificationMessage,
    showPushNotificationBar: as === "toast",
    showNotificationNudge: as === "nudge",
  }));

/** Shows a push notification that arrived in the foreground, as a bar or a nudge. It replaces the previous one. */
export function onMessage(message: PushMessage) {
  const { event_type = "" } = message.data;
  const kind = Object.hasOwn(notificationEventConfig, event_type) ? notificationEventConfig[event_type] : undefined;
  if (kind?.isShow) show(message, kind.type);
}

export const onCloseNotification = () => show({});

/** Third-party pages open in the browser. */
const opensInApp = (url: string) => !isHttpUrl(url) || isFirstPartyUrl(url);

export async function onClickNotification({ data = {} }: Partial<PushMessage>) {
  onCloseNotification();
  const { customUrl } = data;
  const linked = customUrl && opensInApp(customUrl) ? getLinkDestination(customUrl) : null;
  if (linked) return openWhenHomeReady(linked);
  if (customUrl && (await links.canOpen(customUrl).catch(() => false))) return links.open(customUrl);
  const destination = getMessageDestination(data);
  if (destination) openWhenHomeReady(destination);
}
