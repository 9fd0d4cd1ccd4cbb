import { deviceStorage } from "../../data/storage/deviceStorage";
import { actions } from "../../data/store/actions";
import { t } from "../../i18n/t";
import { offerNotificationSettings } from "../../platform/device/notificationSettings";
import { pushMessaging } from "../../platform/vendors/pushMessaging";

async function offerSettings() {
  if (await deviceStorage.getItem("permissionPopupShown")) return;
  offerNotificationSettings({
    title: t("app:notificationsTitle"),
    message: t("app:notificationsText"),
    laterLabel: t("app:notNow"),
    settingsLabel: t("app:phoneSettings"),
    onLater: () => void deviceStorage.setItem("permissionPopupShown", "true"),
  });
}

/**
 * Asks for permission to send push notifications and registers the device. If the user has refused, each call offers to
 * open the phone's settings, until the user has tapped "Not now" once.
 */
export async function requestUserPermission() {
  if (!(await pushMessaging.requestPermission())) return offerSettings();
  const device_token = await pushMessaging.getToken();
  if (device_token) actions.UPDATE_DEVICE_TOKEN_API_CALL({ request: { payload: { device_token } } });
}
