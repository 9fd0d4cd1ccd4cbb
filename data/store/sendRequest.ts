import type { AxiosInstance, AxiosRequestConfig } from "axios";

import { getEndpoint, type EndpointKey } from "../endpoints";
import { apiClient, getCredentials } from "../http/apiClient";
import type { AnyCallOptions } from "./callOptions";
import type { HttpResponse } from "./outcome";

const isEmpty = (value: unknown) => value === undefined || value === null || value === "";
const removeEmptyValues = (query: object) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => !isEmpty(value)));

/** The latest pending request of `sendInOrder` for each endpoint. Identical requests have the same `fingerprint`. */
const pendingRequests = new Map<EndpointKey, { fingerprint: string; responsePromise: Promise<HttpResponse> }>();

/**
 * Sends requests that change data on the server, i.e. all except GET requests and logins. Requests to the same endpoint
 * are sent one after the other. If a request is identical to the latest pending one, e.g. after a double tap, it isn't
 * sent, and both calls get the same response. If the endpoint's setting `effect` is "every", all requests are sent
 * immediately.
 */
async function sendInOrder(key: EndpointKey, client: AxiosInstance, config: AxiosRequestConfig): Promise<HttpResponse> {
  // The user may log out before the request is sent, so get the credentials now.
  const credentials = config.credentials ?? (await getCredentials());
  const sendNow = (): Promise<HttpResponse> => client.request({ ...config, credentials });
  if (getEndpoint(key).effect === "every") return sendNow();

  const fingerprint = JSON.stringify([config.url, config.params, config.data, config.headers, credentials.sessionId]);
  const pendingRequest = pendingRequests.get(key);
  if (pendingRequest?.fingerprint === fingerprint) return pendingRequest.responsePromise;

  const responsePromise = pendingRequest ? pendingRequest.responsePromise.then(sendNow, sendNow) : sendNow();
  pendingRequests.set(key, { fingerprint, responsePromise });
  const clearPendingRequest = () => {
    if (pendingRequests.get(key)?.responsePromise === responsePromise) pendingRequests.delete(key);
  };
  responsePromise.then(clearPendingRequest, clearPendingRequest);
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
  // Cancelling a call aborts GET requests and logins. All other requests are still sent, and only their callbacks are
  // dropped. A login must be aborted, because it would start a session.
  const canBeAborted = endpoint.method === "GET" || config.isLogin;
  return canBeAborted ? client.request({ ...config, signal }) : sendInOrder(key, client, config);
}
