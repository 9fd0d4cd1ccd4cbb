import { create, type InternalAxiosRequestConfig } from "axios";

import { transport } from "../../platform/network/transport";
import { ACAST_BASE_URL, ACAST_XAPI_KEY, AUTH_BASE_URL, AX_BASE_URL, BASE_URL } from "../config/settings";
import { authStorage } from "../storage/authStorage";
import { failsWhenSilent } from "./failsWhenSilent";
import { originOf } from "./origin";
import { sessionCookieIn } from "./sessionCookie";

declare module "axios" {
  interface AxiosRequestConfig {
    /** The profile backend's token to send, where it must not be the one stored by then. */
    bearer?: string | null;
    /** A login: an answer without a session of its own must not pass for one because of the session before. */
    beginsSession?: true;
  }
}

const adapter = failsWhenSilent(transport);

/** For services that are none of ours: it knows no credentials. */
export const outsideClient = create({ adapter });

/** The one client of our own services. Features set and delete its common `cookie` and `Authorization`. */
export const apiClient = create({ adapter });

const { common } = apiClient.defaults.headers;
common["x-api-key"] = ACAST_XAPI_KEY;
common.origin = BASE_URL;

const memberOrigins = [BASE_URL, AUTH_BASE_URL].map(originOf);

/** Each credential, and the only places that may see it. */
const credentials: Readonly<Record<string, readonly string[]>> = {
  cookie: memberOrigins,
  Authorization: [originOf(AX_BASE_URL)],
  "x-api-key": [originOf(ACAST_BASE_URL)],
};

const goesTo = (name: string, url: string | undefined) => credentials[name]?.includes(originOf(url));

/** What a call of the profile backend shows as the reader's right. */
async function authorization({ bearer }: InternalAxiosRequestConfig) {
  if (bearer !== undefined) return bearer && `Bearer ${bearer}`;
  const token = await authStorage.getAxJWTToken();
  if (token) common.Authorization = `Bearer ${token}`;
  return common.Authorization;
}

apiClient.interceptors.request.use(async (config) => {
  const { headers, url } = config;
  const given = headers.get("Authorization");
  const isOwn = given && given !== common.Authorization;
  const cookie = await authStorage.getCookie();
  if (cookie) common.cookie = cookie;

  // The client has put the common headers into every request: here each stays with its own service.
  const allowed = {
    cookie: !config.beginsSession && goesTo("cookie", url) && common.cookie,
    Authorization: goesTo("Authorization", url) && (isOwn ? given : await authorization(config)),
    "x-api-key": goesTo("x-api-key", url) && common["x-api-key"],
  };
  for (const [name, value] of Object.entries(allowed)) {
    if (value) headers.set(name, value);
    else headers.delete(name);
  }
  return config;
});

apiClient.interceptors.response.use(async (response) => {
  const cookie = sessionCookieIn(response.headers);
  if (cookie && goesTo("cookie", response.config.url) && !response.config.signal?.aborted) {
    common.cookie = cookie;
    await authStorage.setCookie(cookie);
  }
  return response;
});
