import type { AxiosInstance, AxiosRequestConfig } from "axios";

import { getEndpoint, type EndpointKey } from "../endpoints";
import { apiClient, getCredentials } from "../http/apiClient";
import type { AnyCallOptions } from "./callOptions";
import type { HttpResponse } from "./outcome";

const isEmpty = (value: unknown) => value === undefined || value === null || value === "";
const removeEmptyValues = (query: object) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => !isEmpty(value)));

/** The latest pending write (any request except GET) of each endpoint. Identical writes have the same `fingerprint`. */
const pendingWrites = new Map<EndpointKey, { fingerprint: string; response: Promise<HttpResponse> }>();

/**
 * Sends a write after the endpoint's previous write has completed, or immediately if the endpoint's `effect` is
 * "every". Uses the credentials of the user who started the write, even after a logout. While a write is pending, an
 * identical one, e.g. after a double tap, isn't sent, but gets the same response.
 */
async function sendWrite(key: EndpointKey, client: AxiosInstance, config: AxiosRequestConfig): Promise<HttpResponse> {
  const credentials = config.credentials ?? (await getCredentials());
  const sendNow = (): Promise<HttpResponse> => client.request({ ...config, credentials });
  if (getEndpoint(key).effect === "every") return sendNow();

  const fingerprint = JSON.stringify([config.url, config.params, config.data, config.headers, credentials.sessionId]);
  const pendingWrite = pendingWrites.get(key);
  if (pendingWrite?.fingerprint === fingerprint) return pendingWrite.response;

  const response = pendingWrite ? pendingWrite.response.then(sendNow, sendNow) : sendNow();
  pendingWrites.set(key, { fingerprint, response });
  const clearPendingWrite = () => {
    if (pendingWrites.get(key)?.response === response) pendingWrites.delete(key);
  };
  response.then(clearPendingWrite, clearPendingWrite);
  return response;
}

/** Sends a request, or calls `asyncFunction` instead. */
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
