import type { AxiosInstance, AxiosRequestConfig } from "axios";

import { getEndpoint, type EndpointKey } from "../endpoints";
import { apiClient, getCredentials } from "../http/apiClient";
import type { AnyCallOptions } from "./callOptions";
import type { HttpResponse } from "./outcome";

const isEmpty = (value: unknown) => value === undefined || value === null || value === "";
const removeEmptyValues = (query: object) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => !isEmpty(value)));

/** The latest pending write of each endpoint. */
const pendingWrites = new Map<EndpointKey, { fingerprint: string; response: Promise<HttpResponse> }>();

/**
 * Sends the writes of an endpoint in order (unless its `effect` is "every"), with the credentials of the user who made
 * them. Neither a newer call nor a logout cancels them. An identical write, e.g. after a double tap, isn't sent again,
 * but gets the same response.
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
  // Writes are sent even if the call is cancelled, except for a login: it would start a session.
  const isWrite = endpoint.method !== "GET" && !config.isLogin;
  return isWrite ? sendWrite(key, client, config) : client.request({ ...config, signal });
}
