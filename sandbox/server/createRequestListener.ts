import type { IncomingMessage, RequestListener, ServerResponse } from "node:http";
import { pipeline } from "node:stream/promises";
import { setTimeout as wait } from "node:timers/promises";

import type { Conditions, Rule } from "./conditions";
import type { Router } from "./createRouter";
import { getRequestUrl, readBody } from "./listen";
import { notFoundPage } from "./responses";
import { toPlainObject, type Call } from "./service";

/** What the app sent, and the status it got; null while it waits, or when it never gets one. */
export interface LoggedRequest extends Omit<Call, "params"> {
  id: number;
  service: string;
  status: number | null;
}

/** A page may not send these headers itself: its client carries them under names of its own. */
const forbiddenHeaders = ["cookie", "origin"];

function getHeaders(request: IncomingMessage) {
  const headers = Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value)]));
  for (const name of forbiddenHeaders) {
    const value = headers[`x-${name}`];
    delete headers[`x-${name}`];
    if (value !== undefined) headers[name] = value;
  }
  return headers;
}

/** Any page may call; its browser asks once in two hours. */
function handleCors(request: IncomingMessage, response: ServerResponse) {
  response.setHeader("access-control-allow-origin", "*");
  response.setHeader("access-control-expose-headers", "*");
  if (request.method !== "OPTIONS") return false;
  response.setHeader("access-control-allow-methods", request.headers["access-control-request-method"] ?? "*");
  response.setHeader("access-control-allow-headers", request.headers["access-control-request-headers"] ?? "*");
  response.setHeader("access-control-max-age", "7200");
  response.writeHead(204).end();
  return true;
}

/** On a slow network, a long answer dawdles between its pieces too. */
async function* throttle(body: ReadableStream<Uint8Array>, conditions: Conditions) {
  let sent = 0;
  for await (const piece of body) {
    if (sent) await wait(conditions.network.delay / 10);
    sent += piece.length;
    yield piece;
  }
}

/** A short answer goes out whole; one that tells its length goes bit by bit, for as long as somebody takes it. */
async function send(response: ServerResponse, answer: Response, conditions: Conditions) {
  const cookies = answer.headers.getSetCookie();
  for (const [name, value] of answer.headers) if (name !== "set-cookie") response.setHeader(name, value);
  if (cookies.length) {
    response.setHeader("set-cookie", cookies);
    response.setHeader("x-set-cookie", JSON.stringify(cookies));
  }
  response.writeHead(answer.status);
  if (answer.body && answer.headers.has("content-length"))
    await pipeline(throttle(answer.body, conditions), response).catch(() => undefined);
  else response.end(Buffer.from(await answer.arrayBuffer()));
}

const routeNotFound = (service: string, { method, path, headers }: Omit<Call, "params">) =>
  headers.accept?.includes("text/html")
    ? notFoundPage()
    : new Response(`The sandbox has no such page: ${service}, ${method} ${path}\n`, { status: 404 });

/** Answers with these statuses have no body. */
const nullBodyStatuses = [204, 205, 304];

const toRuleResponse = ({ status = 200, body }: Rule) =>
  nullBodyStatuses.includes(status)
    ? new Response(null, { status })
    : Response.json(body ?? { message: `Sandbox rule: status ${status}` }, { status });

async function createResponse(
  service: string,
  find: Router,
  call: Omit<Call, "params">,
  rule: Rule | undefined,
): Promise<Response> {
  try {
    if (rule?.status !== undefined || rule?.body !== undefined) return toRuleResponse(rule);
    const route = find(call.method, call.path) ?? (call.method === "HEAD" ? find("GET", call.path) : null);
    return route ? await route.handler({ ...call, params: route.params }) : routeNotFound(service, call);
  } catch (thrown) {
    if (thrown instanceof Response) return thrown;
    if (thrown instanceof URIError) return new Response("Bad address\n", { status: 400 });
    console.error(`${service}, ${call.method} ${call.path}:`, thrown);
    return new Response("The sandbox failed; its output says why\n", { status: 500 });
  }
}

interface RequestListenerOptions {
  service: string;
  find: Router;
  conditions: Conditions;
  logRequest: (received: Omit<LoggedRequest, "id">) => LoggedRequest;
  onResponse: () => void;
}

/** Where one address takes every question, the name of the question tells requests apart: "/graphql.json/Cart". */
function getLoggedPath(path: string, body: unknown) {
  const { query, operationName } = toPlainObject(body);
  return query && operationName ? `${path}/${String(operationName)}` : path;
}

/** Serves one service: what the sandbox was told to do to a request comes before the service's own answer. */
export function createRequestListener({
  service,
  find,
  conditions,
  logRequest,
  onResponse,
}: RequestListenerOptions): RequestListener {
  return async (request, response) => {
    if (conditions.network.offline) return void request.destroy();
    if (handleCors(request, response)) return;
    const { pathname, searchParams } = getRequestUrl(request);
    const call = {
      method: request.method ?? "GET",
      path: pathname,
      query: Object.fromEntries(searchParams),
      headers: getHeaders(request),
      body: await readBody(request),
    };
    const path = getLoggedPath(pathname, call.body);
    const received = logRequest({ service, ...call, path, status: null });
    const rule = conditions.matchRule({ service, method: call.method, path });
    await wait(conditions.network.delay + (rule?.delay ?? 0));
    if (rule?.silent || response.destroyed) return;
    const answer = await createResponse(service, find, call, rule);
    if (conditions.network.offline) return void response.destroy();
    for (const [name, value] of Object.entries(rule?.headers ?? {})) answer.headers.append(name, value);
    received.status = answer.status;
    onResponse();
    await send(response, answer, conditions);
  };
}
