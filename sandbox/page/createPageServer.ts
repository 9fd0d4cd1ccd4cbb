import { readFileSync } from "node:fs";
import type { IncomingMessage, RequestListener, ServerResponse } from "node:http";
import { join } from "node:path";
import type { Duplex } from "node:stream";

import { content } from "../content";
import { sampleMessages } from "../content/messages";
import type { Control } from "../control";
import { getRequestUrl, readBody } from "../server/listen";
import type { Settings } from "../server/service";
import { toSandboxUrls } from "../services/toSandboxUrls";
import { situations } from "../situations";
import type { PageNotifier } from "./PageNotifier";
import { createProxy } from "./createProxy";
import { sendFile } from "./sendFile";

const hindiFont = "@expo-google-fonts/noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf";

interface PageServerOptions {
  /** The folder with the app's browser build, or the address of its development server. */
  app: string;
  control: Control;
  settings: () => Settings & { PLATFORM: string };
  notifier: PageNotifier;
}

/**
 * What the app's page runs before the app: its settings, and the switch that takes it offline. That alone decides: the
 * services are there without any network.
 */
const settingsScript = (
  settings: Settings,
  offline: boolean,
) => `window.settings = ${JSON.stringify(settings, null, 2)};
{
  let offline = ${offline};
  Object.defineProperty(navigator, "onLine", { get: () => !offline });
  new WebSocket(\`ws://\${location.host}/control/watch\`).onmessage = ({ data }) => {
    if (data === "message") return dispatchEvent(new Event("messagewaiting"));
    if ((data === "offline") === offline) return;
    offline = !offline;
    dispatchEvent(new Event(offline ? "offline" : "online"));
  };
}
`;

const errorsScript = readFileSync(join(__dirname, "errors.js"), "utf8");

/** Runs one of the control's operations: its arguments come as a JSON list, or one record as the query. */
async function callControl(control: Control, name: string, request: IncomingMessage, response: ServerResponse) {
  const operation = Object.hasOwn(control, name) ? control[name as keyof Control] : undefined;
  if (!operation)
    return void response.writeHead(404).end(`No such operation; there are: ${Object.keys(control).join(", ")}\n`);
  const query = Object.fromEntries(getRequestUrl(request).searchParams);
  const sent = request.method === "POST" ? await readBody(request) : [query];
  try {
    const result = (operation as (...given: unknown[]) => unknown)(...(Array.isArray(sent) ? sent : [sent]));
    response.writeHead(200, { "content-type": "application/json" }).end(JSON.stringify(result ?? null, null, 2));
  } catch (error) {
    response.writeHead(400, { "content-type": "text/plain" }).end(`${(error as Error).message}\n`);
  }
}

export function createPageServer({ app, control, settings, notifier }: PageServerOptions) {
  const development = app.startsWith("http") ? createProxy(app) : null;
  const ownRoutes: Readonly<Record<string, (response: ServerResponse) => unknown>> = {
    "/": (response) => sendFile(response, __dirname, "panel.html"),
    ...Object.fromEntries(
      ["panel.css", "panel.js", "remote.js", "engagement.js"].map((name) => [
        `/${name}`,
        (response) => sendFile(response, __dirname, name),
      ]),
    ),
    "/panel-hindi.ttf": (response) => sendFile(response, join(__dirname, "../../node_modules"), hindiFont),
    "/panel.json": (response) => {
      const body = {
        readers: content.readers,
        situations: situations.map(({ name }) => name),
        messages: sampleMessages,
      };
      response.writeHead(200, { "content-type": "application/json" });
      response.end(toSandboxUrls(JSON.stringify(body), settings()));
    },
    "/settings.js": (response) => {
      response.writeHead(200, { "content-type": "text/javascript", "cache-control": "no-store" });
      response.end(settingsScript(settings(), control.overview().network.offline) + (development ? errorsScript : ""));
    },
  };

  const request: RequestListener = (request, response) => {
    const { pathname } = getRequestUrl(request);
    if (Object.hasOwn(ownRoutes, pathname)) return void ownRoutes[pathname]?.(response);
    if (pathname.startsWith("/control/"))
      return void callControl(control, pathname.slice("/control/".length), request, response);
    const isApp = pathname === "/app";
    if (development) return development.request(request, response, isApp ? "/" : request.url);
    void sendFile(response, app, isApp ? "index.html" : pathname);
  };

  const upgrade = (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    if (request.url === "/control/watch")
      notifier.accept(request, socket, control.overview().network.offline ? "offline" : "online");
    else if (development) development.upgrade(request, socket, head);
    else socket.destroy();
  };

  return { request, upgrade };
}
