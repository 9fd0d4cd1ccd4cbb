import type { AxiosInstance, AxiosRequestConfig } from "axios";

import { endpointOf, type EndpointKey } from "../endpoints";
import { apiClient, askerNow } from "../http/apiClient";
import type { AnyCallOptions } from "./callOptions";
import type { Answer } from "./outcome";

const isEmpty = (value: unknown) => value === undefined || value === null || value === "";
const withoutEmpty = (query: object) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => !isEmpty(value)));

/** The newest write of each key that is still on its way. */
const onTheWay = new Map<EndpointKey, { says: string; answer: Promise<Answer> }>();

/**
 * What a reader changes reaches its service whatever comes after: in the order asked, and as the reader who asked. A
 * repeat of the newest write, such as a double tap, shares its answer.
 */
async function write(key: EndpointKey, client: AxiosInstance, config: AxiosRequestConfig): Promise<Answer> {
  const asker = config.asker ?? (await askerNow());
  const send = (): Promise<Answer> => client.request({ ...config, asker });
  if (endpointOf(key).effect === "every") return send();

  const says = JSON.stringify([config.url, config.params, config.data, config.headers, asker.session]);
  const before = onTheWay.get(key);
  if (before?.says === says) return before.answer;

  const answer = before ? before.answer.then(send, send) : send();
  onTheWay.set(key, { says, answer });
  const arrived = () => {
    if (onTheWay.get(key)?.answer === answer) onTheWay.delete(key);
  };
  answer.then(arrived, arrived);
  return answer;
}

/** One request of a key, or what its caller runs in place of one. */
export async function send(
  key: EndpointKey,
  { params, query, httpConfig, ...request }: NonNullable<AnyCallOptions["request"]>,
  payload: unknown,
  signal: AbortSignal,
): Promise<Answer> {
  if (request.asyncFunction) return request.asyncFunction(...((request.asyncFunctionParams ?? []) as never[]));

  const endpoint = endpointOf(key);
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
  const isWrite = endpoint.method !== "GET" && !config.beginsSession;
  return isWrite ? write(key, client, config) : client.request({ ...config, signal });
}
