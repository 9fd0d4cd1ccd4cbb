import { create, type AxiosHeaderValue } from "axios";

import { transport } from "../../platform/network/transport";
import { ACAST_BASE_URL, ACAST_XAPI_KEY, AUTH_BASE_URL, AX_BASE_URL, BASE_URL } from "../config/settings";
import { reportProblem } from "../reportProblem";
import { authStorage } from "../storage/authStorage";
import { withoutNulls } from "../utilities/withoutNulls";
import { failsWhenSilent } from "./failsWhenSilent";
import { originOf } from "./origin";
import { sessionCookieIn } from "./sessionCookie";
import { nextSession, sessionInForce } from "./sessionInForce";

/** A reader, by the headers that show who they are. */
export interface Asker extends Partial<Record<"cookie" | "Authorization", AxiosHeaderValue>> {
  session: number;
}

declare module "axios" {
  interface AxiosRequestConfig {
    /** Who asks. Without one it is whoever reads when the request goes out. */
    asker?: Asker;
    /** A login: an answer without a session of its own must not pass for one because of the session before. */
    beginsSession?: true;
  }
}

const adapter = failsWhenSilent(transport);

/** For services that are none of ours: it knows no credentials. */
export const outsideClient = create({ adapter });

/** The one client of our own services. Features set and delete its common `cookie` and `Authorization`. */
export const apiClient = create({ adapter });

// What a write answers is merged into what is held: there null takes something away.
for (const { interceptors } of [outsideClient, apiClient])
  interceptors.response.use((response) =>
    response.config.method === "get" ? { ...response, data: withoutNulls(response.data) } : response,
  );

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

/** The client's own copies follow what the device holds. */
const identify = {
  async cookie() {
    const cookie = await authStorage.getCookie();
    if (cookie) common.cookie = cookie;
    return common.cookie;
  },
  async Authorization() {
    const token = await authStorage.getAxJWTToken();
    if (token) common.Authorization = `Bearer ${token}`;
    return common.Authorization;
  },
};

/** For what may have to wait in line until its reader has left. */
export async function askerNow(): Promise<Asker> {
  const session = sessionInForce();
  const [cookie, Authorization] = await Promise.all([identify.cookie(), identify.Authorization()]);
  return { session, cookie, Authorization };
}

apiClient.interceptors.request.use(async (config) => {
  const { headers, url } = config;
  const given = headers.get("Authorization");
  const isOwn = given && given !== common.Authorization;
  const asker = (config.asker ??= { session: sessionInForce() });
  if (asker.session === sessionInForce())
    for (const name of ["cookie", "Authorization"] as const)
      if (goesTo(name, url)) asker[name] = await identify[name]();
  // The client has put the common headers into every request: here each stays with its own service.
  const allowed = {
    cookie: !config.beginsSession && goesTo("cookie", url) && asker.cookie,
    Authorization: goesTo("Authorization", url) && (isOwn ? given : asker.Authorization),
    "x-api-key": goesTo("x-api-key", url) && common["x-api-key"],
  };
  for (const [name, value] of Object.entries(allowed)) {
    if (value) headers.set(name, value);
    else headers.delete(name);
  }
  return config;
});

/** A cookie counts from a login, and from what was sent in the session that is still in force. */
apiClient.interceptors.response.use(async (response) => {
  const { url, asker, beginsSession, signal } = response.config;
  const cookie = sessionCookieIn(response.headers);
  const isRenewal = asker?.cookie && asker.session === sessionInForce();
  if (cookie && goesTo("cookie", url) && !signal?.aborted && (beginsSession || isRenewal)) {
    if (beginsSession) nextSession();
    common.cookie = cookie;
    await authStorage.setCookie(cookie).catch(reportProblem); // a phone that is full gets its answer all the same
  }
  return response;
});
