import type { IncomingMessage, RequestListener, ServerResponse } from "node:http";
import { pipeline } from "node:stream/promises";
import { setTimeout as wait } from "node:timers/promises";

import type { NetworkSimulation, ResponseRule } from "./NetworkSimulation";
import type { Router } from "./createRouter";
import { getRequestUrl, readBody } from "./listen";
import { notFoundPage } from "./responses";
import { toPlainObject, type ServiceRequest } from "./service";

export interface LoggedRequest extends Omit<ServiceRequest, "params"> {
  id: number;
  service: string;
  /** Null while the response is pending, and if the request never gets one. */
  status: number | null;
}

/** Browsers don't let pages set these headers, so the web build sends them as `x-cookie` and `x-origin`. */
const forbiddenHeaders = ["cookie", "origin"];

function getHeaders(req: IncomingMessage) {
  const headers = Object.fromEntries(Object.entries(req.headers).map(([name, value]) => [name, String(value)]));
  for (const name of forbiddenHeaders) {
    const value = headers[`x-${name}`];
    delete headers[`x-${name}`];
    if (value !== undefined) headers[name] = value;
  }
  return headers;
}

/**
 * Allows requests from any origin. Returns true if this was a preflight request, whose response has already been sent.
 */
function handleCors(req: IncomingMessage, res: ServerResponse) {
  res.setHeader("access-control-allow-origin", "*");
  res.setHeader("access-control-expose-headers", "*");
  if (req.method !== "OPTIONS") return false;
  res.setHeader("access-control-allow-methods", req.headers["access-control-request-method"] ?? "*");
  res.setHeader("access-control-allow-headers", req.headers["access-control-request-headers"] ?? "*");
  res.setHeader("access-control-max-age", "7200");
  res.writeHead(204).end();
  return true;
}

/** Returns the chunks of a response body. If the simulated network has a delay, waits before each further chunk. */
async function* throttle(body: ReadableStream<Uint8Array>, networkSimulation: NetworkSimulation) {
  let sentBytes = 0;
  for await (const chunk of body) {
    if (sentBytes) await wait(networkSimulation.state.delay / 10);
    sentBytes += chunk.length;
    yield chunk;
  }
}

/**
 * Sends a response. Responses with a `content-length` are files. Only these are streamed, so that tests can interrupt a
 * download.
 */
async function sendResponse(res: ServerResponse, response: Response, networkSimulation: NetworkSimulation) {
  const cookies = response.headers.getSetCookie();
  for (const [name, value] of response.headers) if (name !== "set-cookie") res.setHeader(name, value);
  if (cookies.length) {
    res.setHeader("set-cookie", cookies);
    res.setHeader("x-set-cookie", JSON.stringify(cookies));
  }
  res.writeHead(response.status);
  if (response.body && response.headers.has("content-length"))
    await pipeline(throttle(response.body, networkSimulation), res).catch(() => undefined);
  else res.end(Buffer.from(await response.arrayBuffer()));
}

const routeNotFoundResponse = (service: string, { method, path, headers }: Omit<ServiceRequest, "params">) =>
  headers.accept?.includes("text/html")
    ? notFoundPage()
    : new Response(`The sandbox has no such route: ${service}, ${method} ${path}\n`, { status: 404 });

/** `new Response` throws if a response with one of these statuses has a body. */
const statusesWithoutBody = [204, 205, 304];

const toRuleResponse = ({ status = 200, body }: ResponseRule) =>
  statusesWithoutBody.includes(status)
    ? new Response(null, { status })
    : Response.json(body ?? { message: `Sandbox rule: status ${status}` }, { status });

async function createResponse(
  service: string,
  findRoute: Router,
  request: Omit<ServiceRequest, "params">,
  rule: ResponseRule | undefined,
): Promise<Response> {
  try {
    if (rule?.status !== undefined || rule?.body !== undefined) return toRuleResponse(rule);
    const route =
      findRoute(request.method, request.path) ?? (request.method === "HEAD" ? findRoute("GET", request.path) : null);
    return route ? await route.handler({ ...request, params: route.params }) : routeNotFoundResponse(service, request);
  } catch (error) {
    if (error instanceof Response) return error;
    if (error instanceof URIError) return new Response("Malformed URL\n", { status: 400 });
    console.error(`${service}, ${request.method} ${request.path}:`, error);
    return new Response("The sandbox failed. See its console output.\n", { status: 500 });
  }
}

interface RequestListenerOptions {
  service: string;
  findRoute: Router;
  networkSimulation: NetworkSimulation;
  logRequest: (loggedRequest: Omit<LoggedRequest, "id">) => LoggedRequest;
  onResponse: () => void;
}

/**
 * Returns the path that the log shows and that rules match. Adds the operation's name to GraphQL paths, which are
 * otherwise all the same: "/graphql.json/Cart".
 */
function getLoggedPath(path: string, body: unknown) {
  const { query, operationName } = toPlainObject(body);
  return query && operationName ? `${path}/${String(operationName)}` : path;
}

/**
 * Creates the request listener of a service. Before it responds, the listener applies the delays, failures and response
 * rules of `networkSimulation`.
 */
export function createRequestListener({
  service,
  findRoute,
  networkSimulation,
  logRequest,
  onResponse,
}: RequestListenerOptions): RequestListener {
  return async (req, res) => {
    if (networkSimulation.state.offline) return void req.destroy();
    if (handleCors(req, res)) return;
    const { pathname, searchParams } = getRequestUrl(req);
    const request = {
      method: req.method ?? "GET",
      path: pathname,
      query: Object.fromEntries(searchParams),
      headers: getHeaders(req),
      body: await readBody(req),
    };
    const path = getLoggedPath(pathname, request.body);
    const loggedRequest = logRequest({ service, ...request, path, status: null });
    const rule = networkSimulation.matchRule({ service, method: request.method, path });
    await wait(networkSimulation.state.delay + (rule?.delay ?? 0));
    if (rule?.silent || res.destroyed) return;
    const response = await createResponse(service, findRoute, request, rule);
    if (networkSimulation.state.offline) return void res.destroy();
    for (const [name, value] of Object.entries(rule?.headers ?? {})) response.headers.append(name, value);
    loggedRequest.status = response.status;
    onResponse();
    await sendResponse(res, response, networkSimulation);
  };
}
