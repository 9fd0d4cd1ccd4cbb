import type { AxiosInstance, AxiosRequestConfig } from "axios";

import { getEndpoint, type EndpointKey } from "../endpoints";
import { apiClient, getCredentials } from "../http/apiClient";
import type { AnyCallOptions } from "./callOptions";
import type { HttpResponse } from "./outcome";

const isEmpty = (value: unknown) => value === undefined || value === null || value === "";
const withoutEmpty = (query: object) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => !isEmpty(value)));

/** The newest write of each key that is still on its way. */
const pendingWrites = new Map<EndpointKey, { fingerprint: string; response: Promise<HttpResponse> }>();

/**
 * What a reader changes reaches its service whatever comes after: in the order asked, and as the reader who asked. A
 * repeat of the newest write, such as a double tap, shares its answer.
 */
async function sendWrite(key: EndpointKey, client: AxiosInstance, config: AxiosRequestConfig): Promise<HttpResponse> {
  const credentials = config.credentials ?? (await getCredentials());
  const send = (): Promise<HttpResponse> => client.request({ ...config, credentials });
  if (getEndpoint(key).effect === "every") return send();

  const fingerprint = JSON.stringify([config.url, config.params, config.data, config.headers, credentials.session]);
  const pending = pendingWrites.get(key);
  if (pending?.fingerprint === fingerprint) return pending.response;

  const response = pending ? pending.response.then(send, send) : send();
  pendingWrites.set(key, { fingerprint, response });
  const clearPending = () => {
    if (pendingWrites.get(key)?.response === response) pendingWrites.delete(key);
  };
  response.then(clearPending, clearPending);
  return response;
}

/** One request of a key, or what its caller runs in place of one. */
export async function send(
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
    params: withoutEmpty({ ...endpoint.query, ...query }),
    data: payload,
    headers: { ...endpoint.headers, ...httpConfig?.headers },
  };
  // A login that was taken back must not begin a session after all.
  const isWrite = endpoint.method !== "GET" && !config.isLogin;
  return isWrite ? sendWrite(key, client, config) : client.request({ ...config, signal });
}
