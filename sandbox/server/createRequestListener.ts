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

function getHeaders(nodeRequest: IncomingMessage) {
  const headers = Object.fromEntries(Object.entries(nodeRequest.headers).map(([name, value]) => [name, String(value)]));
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
function handleCors(nodeRequest: IncomingMessage, nodeResponse: ServerResponse) {
  nodeResponse.setHeader("access-control-allow-origin", "*");
  nodeResponse.setHeader("access-control-expose-headers", "*");
  if (nodeRequest.method !== "OPTIONS") return false;
  nodeResponse.setHeader("access-control-allow-methods", nodeRequest.headers["access-control-request-method"] ?? "*");
  nodeResponse.setHeader("access-control-allow-headers", nodeRequest.headers["access-control-request-headers"] ?? "*");
  nodeResponse.setHeader("access-control-max-age", "7200");
  nodeResponse.writeHead(204).end();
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
async function sendResponse(
  nodeResponse: ServerResponse,
  serviceResponse: Response,
  networkSimulation: NetworkSimulation,
) {
  const cookies = serviceResponse.headers.getSetCookie();
  for (const [name, value] of serviceResponse.headers) if (name !== "set-cookie") nodeResponse.setHeader(name, value);
  if (cookies.length) {
    nodeResponse.setHeader("set-cookie", cookies);
    nodeResponse.setHeader("x-set-cookie", JSON.stringify(cookies));
  }
  nodeResponse.writeHead(serviceResponse.status);
  if (serviceResponse.body && serviceResponse.headers.has("content-length"))
    await pipeline(throttle(serviceResponse.body, networkSimulation), nodeResponse).catch(() => undefined);
  else nodeResponse.end(Buffer.from(await serviceResponse.arrayBuffer()));
}

const routeNotFoundResponse = (serviceName: string, { method, path, headers }: Omit<ServiceRequest, "params">) =>
  headers.accept?.includes("text/html")
    ? notFoundPage()
    : new Response(`The sandbox has no such route: ${serviceName}, ${method} ${path}\n`, { status: 404 });

/** `new Response` throws if a response with one of these statuses has a body. */
const statusesWithoutBody = [204, 205, 304];

const toRuleResponse = ({ status = 200, body }: ResponseRule) =>
  statusesWithoutBody.includes(status)
    ? new Response(null, { status })
    : Response.json(body ?? { message: `Sandbox rule: status ${status}` }, { status });

async function createResponse(
  serviceName: string,
  findRoute: Router,
  request: Omit<ServiceRequest, "params">,
  rule: ResponseRule | undefined,
): Promise<Response> {
  try {
    if (rule?.status !== undefined || rule?.body !== undefined) return toRuleResponse(rule);
    const route =
      findRoute(request.method, request.path) ?? (request.method === "HEAD" ? findRoute("GET", request.path) : null);
    return route
      ? await route.handler({ ...request, params: route.params })
      : routeNotFoundResponse(serviceName, request);
  } catch (error) {
    if (error instanceof Response) return error;
    if (error instanceof URIError) return new Response("Malformed URL\n", { status: 400 });
    console.error(`${serviceName}, ${request.method} ${request.path}:`, error);
    return new Response("The sandbox failed. See its console output.\n", { status: 500 });
  }
}

interface RequestListenerOptions {
  serviceName: string;
  findRoute: Router;
  networkSimulation: NetworkSimulation;
  logRequest: (loggedRequest: Omit<LoggedRequest, "id">) => LoggedRequest;
  onResponse: () => void;
}

/**
 * Returns a request's path for the request log and for response rules. All GraphQL requests have the same path, so the
 * operation's name is added to it: "/graphql.json/Cart".
 */
function getLoggedPath(path: string, body: unknown) {
  const { query, operationName } = toPlainObject(body);
  return query && operationName ? `${path}/${String(operationName)}` : path;
}

/**
 * Creates the function that receives a service's requests and responds to them. Tests and the control panel can
 * simulate a slow or failing network: `networkSimulation` then delays, replaces or drops the responses.
 */
export function createRequestListener({
  serviceName,
  findRoute,
  networkSimulation,
  logRequest,
  onResponse,
}: RequestListenerOptions): RequestListener {
  return async (nodeRequest, nodeResponse) => {
    if (networkSimulation.state.offline) return void nodeRequest.destroy();
    if (handleCors(nodeRequest, nodeResponse)) return;
    const { pathname, searchParams } = getRequestUrl(nodeRequest);
    const request = {
      method: nodeRequest.method ?? "GET",
      path: pathname,
      query: Object.fromEntries(searchParams),
      headers: getHeaders(nodeRequest),
      body: await readBody(nodeRequest),
    };
    const loggedPath = getLoggedPath(pathname, request.body);
    const loggedRequest = logRequest({ service: serviceName, ...request, path: loggedPath, status: null });
    const rule = networkSimulation.matchRule({ service: serviceName, method: request.method, path: loggedPath });
    await wait(networkSimulation.state.delay + (rule?.delay ?? 0));
    if (rule?.silent || nodeResponse.destroyed) return;
    const serviceResponse = await createResponse(serviceName, findRoute, request, rule);
    if (networkSimulation.state.offline) return void nodeResponse.destroy();
    for (const [name, value] of Object.entries(rule?.headers ?? {})) serviceResponse.headers.append(name, value);
    loggedRequest.status = serviceResponse.status;
    onResponse();
    await sendResponse(nodeResponse, serviceResponse, networkSimulation);
  };
}
