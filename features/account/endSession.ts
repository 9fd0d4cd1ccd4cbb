import { pushMessaging } from "../../platform/vendors/pushMessaging";
import { systemAlert } from "../../platform/screen/systemAlert";
import { MoEngage } from "../../data/engagement/MoEngage";
import { dropCredentials } from "../../data/session/credentials";
import { authStorage } from "../../data/storage/authStorage";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { actions } from "../../data/store/actions";
import { tryAll } from "../../data/utilities/tryAll";

/** Takes the reader off the device. Every step is tried. */
export async function clearTokens() {
  try {
    await tryAll([
      deviceStorage.forget("logout"),
      dropCredentials(),
      authStorage.setAuthSkipStatus(""),
      (async () => MoEngage.logout())(),
    ]);
  } catch (error) {
    systemAlert(JSON.stringify(error, ["name", "message"])); // an error shows neither by itself
  }
}

/** Their answers would log the reader in again. */
export function stopLogin() {
  actions.GET_USER_PROFILE_API_CANCEL();
  actions.GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API_CANCEL();
  actions.GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API_CANCEL();
  actions.GET_USER_SUBSCRIPTIONS_API_CANCEL();
  actions.CREATE_AX_USER_PROFILE_API_CANCEL();
  actions.GET_AX_USER_PROFILE_API_CANCEL();
}

/** So that the next reader's phone doesn't get this one's messages. The bearer is that of the session which ends. */
export async function unregisterDevice(bearer: Promise<string | null>) {
  const device_token = await pushMessaging.getToken();
  if (!device_token) return;
  const headers = { Authorization: `Bearer ${await bearer}` };
  actions.AX_LOGOUT_API_CALL({ request: { payload: { device_token }, httpConfig: { headers } } });
}
