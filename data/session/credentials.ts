import { clearCookies } from "../../platform/cookies";
import { apiClient } from "../http/apiClient";
import { authStorage } from "../storage/authStorage";
import { tryAll } from "../utilities/tryAll";

/** The client looks at the device before each request, so its own copies go last. */
async function forgetReader() {
  const { common } = apiClient.defaults.headers;
  try {
    await tryAll([authStorage.setCookie(""), authStorage.setAxJWTToken("")]);
  } finally {
    delete common.cookie;
    delete common.Authorization;
  }
}

/** From now on requests go out as nobody. */
export const dropCredentials = () => tryAll([forgetReader(), clearCookies()]);
