import type { AxiosInstance, AxiosRequestConfig } from "axios";

import { getEndpoint, type EndpointKey } from "../endpoints";
import { apiClient, getCredentials } from "../http/apiClient";
import type { AnyCallOptions } from "./callOptions";
import type { HttpResponse } from "./outcome";

const isEmpty = (value: unknown) => value === undefined || value === null || value === "";
const removeEmptyValues = (query: object) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => !isEmpty(value)));

/** The latest pending write (any request except GET) of each endpoint. Identical writes have the same `fingerprint`. */
const pendingWrites = new Map<EndpointKey, { fingerprint: string; responsePromise: Promise<HttpResponse> }>();

/**
 * Sends a write, i.e. any request except GET. Writes to the same endpoint are sent one after the other, unless its setting
 * `effect` is "every" (calls run in parallel). An identical write, e.g. after a double tap, isn't sent again while the
 * first one is pending. Both get the same response.
 */
async function sendWrite(key: EndpointKey, client: AxiosInstance, config: AxiosRequestConfig): Promise<HttpResponse> {
  // The user may log out before the write is sent, so get the credentials now.
  const credentials = config.credentials ?? (await getCredentials());
  const sendNow = (): Promise<HttpResponse> => client.request({ ...config, credentials });
  if (getEndpoint(key).effect === "every") return sendNow();

  const fingerprint = JSON.stringify([config.url, config.params, config.data, config.headers, credentials.sessionId]);
  const pendingWrite = pendingWrites.get(key);
  if (pendingWrite?.fingerprint === fingerprint) return pendingWrite.responsePromise;

  const responsePromise = pendingWrite ? pendingWrite.responsePromise.then(sendNow, sendNow) : sendNow();
  pendingWrites.set(key, { fingerprint, responsePromise });
  const clearPendingWrite = () => {
    if (pendingWrites.get(key)?.responsePromise === responsePromise) pendingWrites.delete(key);
  };
  responsePromise.then(clearPendingWrite, clearPendingWrite);
  return responsePromise;
}

/** Sends the HTTP request of a call. If the call has the option `asyncFunction`, calls that function instead. */
export async function sendRequest(
  key: EndpointKey,
  { params, query, httpConfig, ...request }: NonNullable<AnyCallOptions["request"]>,
  payload: unknown,
  signal: AbortSignal,
): Promise<HttpResponse> {
  if (request.asyncFunction) return request.asyncFunction(...((request.asyncFunctionParams ?? []) as never[]));

  const endpoint = getEndpoint(key);
  const client = request.httpClient ?? endpoint.httpClient ?? apiClient;
  const config: AxiosRequestConfig = {
    ...httpConfig,
    method: endpoint.method,
    url: typeof endpoint.url === "string" ? endpoint.url : endpoint.url(params as never),
    params: removeEmptyValues({ ...endpoint.query, ...query }),
    data: payload,
    headers: { ...endpoint.headers, ...httpConfig?.headers },
  };
  // Cancelling a call aborts GET requests and logins. Other writes are still sent, and only their callbacks are
  // dropped. A login must be aborted, because it would start a session.
  const isWrite = endpoint.method !== "GET" && !config.isLogin;
  return isWrite ? sendWrite(key, client, config) : client.request({ ...config, signal });
}
