import { notificationEventConfig } from "../../data/config/notificationEvents";
import { changeDashboard } from "../../data/store/tree";
import { isOutletPage } from "../../data/utilities/isOutletPage";
import { isWebAddress } from "../../platform/links/linkSchemes";
import { links } from "../../platform/links/links";
import type { PushMessage } from "../../platform/vendors/pushMessaging";
import { destinationOf } from "../links/destinationOf";
import { openOnceHome } from "../links/handleUrl";
import { destinationOfMessage } from "./destinationOfMessage";

const show = (pushNotificationMessage: Partial<PushMessage>, as?: "toast" | "nudge") =>
  changeDashboard((dashboard) => ({
    ...dashboard,
    pushNotificationMessage,
    showPushNotificationBar: as === "toast",
    showNotificationNudge: as === "nudge",
  }));

/** Shows a message that arrived while the reader has the app open, as its kind wants it. A newer one takes its place. */
export function onMessage(message: PushMessage) {
  const { event_type = "" } = message.data;
  const kind = Object.hasOwn(notificationEventConfig, event_type) ? notificationEventConfig[event_type] : undefined;
  if (kind?.isShow) show(message, kind.type);
}

export const onCloseNotification = () => show({});

/** Somebody else's page belongs in the browser. */
const isOurs = (url: string) => !isWebAddress(url) || isOutletPage(url);

/** Opens what a tapped message is about. */
export async function onClickNotification({ data = {} }: Partial<PushMessage>) {
  onCloseNotification();
  const { customUrl } = data;
  const linked = customUrl && isOurs(customUrl) ? destinationOf(customUrl) : null;
  if (linked) return openOnceHome(linked);
  if (customUrl && (await links.canOpen(customUrl).catch(() => false))) return links.open(customUrl);
  const destination = destinationOfMessage(data);
  if (destination) openOnceHome(destination);
}
