import { showAlert } from "../../platform/screen/showAlert";
import { pushMessaging } from "../../platform/vendors/pushMessaging";
import { mixpanel } from "../analytics/mixpanel";
import { personalEndpointKeys } from "../endpoints";
import { MoEngage } from "../engagement/MoEngage";
import type { Credentials } from "../http/apiClient";
import { authStorage } from "../storage/authStorage";
import { deviceStorage } from "../storage/deviceStorage";
import { actions } from "../store/actions";
import { clearSlices } from "../store/dashboardState";
import { waitForAll } from "../utilities/waitForAll";
import { cancelLogin } from "./cancelLogin";
import { clearCredentials } from "./credentials";
import { noSession, setSession } from "./session";
import { playerResetEvent } from "./sessionEvents";

/** Takes the reader off the device. Every step is tried. */
export async function clearDeviceData() {
  try {
    await waitForAll([
      deviceStorage.clearOn("logout"),
      clearCredentials(),
      authStorage.setAuthSkipStatus(""),
      (async () => MoEngage.logout())(),
    ]);
  } catch (error) {
    showAlert(JSON.stringify(error, ["name", "message"])); // an error shows neither by itself
  }
}

/** All that a reader leaves beside the store: what the device keeps, what plays, what product analytics knows. */
export function clearUserData() {
  cancelLogin();
  void clearDeviceData();
  void playerResetEvent.emit();
  mixpanel.reset();
}

/** The reader is a guest from now on, wherever in the app they are: the page that they are reading stays. */
export function endSession() {
  clearUserData();
  setSession(noSession);
  clearSlices(personalEndpointKeys);
}

/** So that the next reader's phone doesn't get this one's messages. */
export async function unregisterDevice(credentials: Promise<Credentials>) {
  const device_token = await pushMessaging.getToken();
  if (!device_token) return;
  actions.AX_LOGOUT_API_CALL({
    request: { payload: { device_token }, httpConfig: { credentials: await credentials } },
  });
}
