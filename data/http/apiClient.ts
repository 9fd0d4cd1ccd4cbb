import { create, type AxiosHeaderValue } from "axios";

import { transport } from "../../platform/network/transport";
import { ACAST_BASE_URL, ACAST_XAPI_KEY, AUTH_BASE_URL, AX_BASE_URL, BASE_URL } from "../config/settings";
import { reportProblem } from "../reportProblem";
import { authStorage } from "../storage/authStorage";
import { withoutNulls } from "../utilities/withoutNulls";
import { getOrigin } from "./getOrigin";
import { getSessionCookie } from "./getSessionCookie";
import { incrementSessionId, getSessionId } from "./sessionId";
import { withIdleTimeout } from "./withIdleTimeout";

/** A reader, by the headers that show who they are. */
export interface Credentials extends Partial<Record<"cookie" | "Authorization", AxiosHeaderValue>> {
  session: number;
}

declare module "axios" {
  interface AxiosRequestConfig {
    /** Who asks. Without one it is whoever reads when the request goes out. */
    credentials?: Credentials;
    /** A login: an answer without a session of its own must not pass for one because of the session before. */
    isLogin?: true;
  }
}

const adapter = withIdleTimeout(transport);

/** For services that are none of ours: it knows no credentials. */
export const thirdPartyClient = create({ adapter });

/** The one client of our own services. Features set and delete its common `cookie` and `Authorization`. */
export const apiClient = create({ adapter });

// What a write answers is merged into what is held: there null takes something away.
for (const { interceptors } of [thirdPartyClient, apiClient])
  interceptors.response.use((response) =>
    response.config.method === "get" ? { ...response, data: withoutNulls(response.data) } : response,
  );

const { common } = apiClient.defaults.headers;
common["x-api-key"] = ACAST_XAPI_KEY;
common.origin = BASE_URL;

const memberOrigins = [BASE_URL, AUTH_BASE_URL].map(getOrigin);

/** Each credential, and the only places that may see it. */
const allowedOrigins: Readonly<Record<string, readonly string[]>> = {
  cookie: memberOrigins,
  Authorization: [getOrigin(AX_BASE_URL)],
  "x-api-key": [getOrigin(ACAST_BASE_URL)],
};

const isCredentialAllowed = (name: string, url: string | undefined) => allowedOrigins[name]?.includes(getOrigin(url));

/** The client's own copies follow what the device holds. */
const loadCredential = {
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
export async function getCredentials(): Promise<Credentials> {
  const session = getSessionId();
  const [cookie, Authorization] = await Promise.all([loadCredential.cookie(), loadCredential.Authorization()]);
  return { session, cookie, Authorization };
}

apiClient.interceptors.request.use(async (config) => {
  const { headers, url } = config;
  const authorization = headers.get("Authorization");
  const hasOwnAuthorization = authorization && authorization !== common.Authorization;
  const credentials = (config.credentials ??= { session: getSessionId() });
  if (credentials.session === getSessionId())
    for (const name of ["cookie", "Authorization"] as const)
      if (isCredentialAllowed(name, url)) credentials[name] = await loadCredential[name]();
  // The client has put the common headers into every request: here each stays with its own service.
  const allowed = {
    cookie: !config.isLogin && isCredentialAllowed("cookie", url) && credentials.cookie,
    Authorization:
      isCredentialAllowed("Authorization", url) && (hasOwnAuthorization ? authorization : credentials.Authorization),
    "x-api-key": isCredentialAllowed("x-api-key", url) && common["x-api-key"],
  };
  for (const [name, value] of Object.entries(allowed)) {
    if (value) headers.set(name, value);
    else headers.delete(name);
  }
  return config;
});

/** A cookie counts from a login, and from what was sent in the session that is still in force. */
apiClient.interceptors.response.use(async (response) => {
  const { url, credentials, isLogin, signal } = response.config;
  const cookie = getSessionCookie(response.headers);
  const isRenewal = credentials?.cookie && credentials.session === getSessionId();
  if (cookie && isCredentialAllowed("cookie", url) && !signal?.aborted && (isLogin || isRenewal)) {
    if (isLogin) incrementSessionId();
    common.cookie = cookie;
    await authStorage.setCookie(cookie).catch(reportProblem); // a phone that is full gets its answer all the same
  }
  return response;
});
