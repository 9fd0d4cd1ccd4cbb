import { pushMessaging } from "../../platform/vendors/pushMessaging";
import { systemAlert } from "../../platform/screen/systemAlert";
import { mixpanel } from "../analytics/mixpanel";
import { personalKeys } from "../endpoints";
import { MoEngage } from "../engagement/MoEngage";
import type { Asker } from "../http/apiClient";
import { authStorage } from "../storage/authStorage";
import { deviceStorage } from "../storage/deviceStorage";
import { actions } from "../store/actions";
import { emptySlices } from "../store/tree";
import { tryAll } from "../utilities/tryAll";
import { dropCredentials } from "./credentials";
import { playerReset } from "./moments";
import { noSession, setSession } from "./session";
import { stopLogin } from "./stopLogin";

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

/** All that a reader leaves beside the store: what the device keeps, what plays, what product analytics knows. */
export function clearReader() {
  stopLogin();
  void clearTokens();
  void playerReset.reach();
  mixpanel.reset();
}

/** The reader is a guest from now on, wherever in the app they are: the page that they are reading stays. */
export function endSession() {
  clearReader();
  setSession(noSession);
  emptySlices(personalKeys);
}

/** So that the next reader's phone doesn't get this one's messages. */
export async function unregisterDevice(leaving: Promise<Asker>) {
  const device_token = await pushMessaging.getToken();
  if (!device_token) return;
  actions.AX_LOGOUT_API_CALL({ request: { payload: { device_token }, httpConfig: { asker: await leaving } } });
}
