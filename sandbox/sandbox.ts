import type { Server } from "node:http";

import { createControl, type Control } from "./control";
import { PageNotifier } from "./page/PageNotifier";
import { createPageServer } from "./page/createPageServer";
import { createSandboxState } from "./sandboxState";
import { Conditions } from "./server/conditions";
import { createRequestListener, type LoggedRequest } from "./server/createRequestListener";
import { createRouter } from "./server/createRouter";
import { listen } from "./server/listen";
import type { Settings } from "./server/service";
import { services } from "./services";

/** The page's port; the services follow it in their order. The committed settings point there. */
export const FIRST_PORT = 4400;
const MAX_REQUESTS = 5000;

interface SandboxOptions {
  /** 0 takes free ports for everything. */
  port?: number;
  /** A name or address of this machine that others reach it by; otherwise only this machine does. */
  host?: string;
  /** The folder with the app's browser build, or the address of its development server. */
  app: string;
}

export interface Sandbox extends Control {
  /** The page with the phone and the panel. */
  url: string;
  /** The app alone. */
  appUrl: string;
  settings: Settings;
  close(): Promise<void>;
}

/** What the app must know to find the services at these origins. */
export const createSettings = (originOf: (index: number) => string): Settings =>
  Object.assign({}, ...services.map((service, i) => service.settings(originOf(i))));

/** The same for a build, which takes its settings from variables: EXPO_PUBLIC_APP_DOWNLOAD_URL for appDownloadURL. */
export const toEnvVariables = (settings: Settings): Record<string, string> =>
  Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      `EXPO_PUBLIC_${name.replace(/([a-z])([A-Z])/g, "$1_$2").toUpperCase()}`,
      value,
    ]),
  );

export async function startSandbox({ port = FIRST_PORT, host: name, app }: SandboxOptions): Promise<Sandbox> {
  const interfaces = name ? "0.0.0.0" : "127.0.0.1";
  const origin = (at: number) => `http://${name ?? "localhost"}:${at}`;
  const conditions = new Conditions();
  const requestLog: LoggedRequest[] = [];
  const pageNotifier = new PageNotifier();
  const settings = { PLATFORM: "android" } as Settings & { PLATFORM: string };
  const servers: { server: Server; port: number }[] = [];
  const handleChange = () => {
    const { offline } = conditions.network;
    pageNotifier.send(offline ? "offline" : "online");
    if (offline) for (const { server } of servers.slice(0, services.length)) server.closeAllConnections();
  };

  let state = createSandboxState(settings);
  let routers = services.map((service) => createRouter(service.createRoutes(state)));
  let lastRequestId = 0;

  const logRequest = (request: Omit<LoggedRequest, "id">) => {
    const entry = { id: ++lastRequestId, ...request };
    requestLog.push(entry);
    if (requestLog.length > MAX_REQUESTS) requestLog.shift();
    handleChange();
    return entry;
  };

  for (const [i, { name: service }] of services.entries()) {
    const find: ReturnType<typeof createRouter> = (method, path) => routers[i]?.(method, path) ?? null;
    const handle = createRequestListener({ service, find, conditions, logRequest, onResponse: handleChange });
    servers.push(await listen(handle, port && port + 1 + i, interfaces));
  }
  Object.assign(
    settings,
    createSettings((i) => origin(servers[i]?.port ?? 0)),
  );

  const control = createControl({
    conditions,
    requestLog,
    settings,
    onChange: handleChange,
    onMessage: () => pageNotifier.send("message"),
    state: () => state,
    restart() {
      state = createSandboxState(settings);
      routers = services.map((service) => createRouter(service.createRoutes(state)));
    },
  });

  const page = createPageServer({ app, control, notifier: pageNotifier, settings: () => settings });
  const pageListener = await listen(page.request, port, interfaces);
  pageListener.server.on("upgrade", page.upgrade);
  servers.push(pageListener);

  return {
    ...control,
    url: `${origin(pageListener.port)}/`,
    appUrl: `${origin(pageListener.port)}/app`,
    settings,
    async close() {
      pageNotifier.close();
      for (const { server } of servers) server.closeAllConnections();
      await Promise.all(servers.map(({ server }) => new Promise((done) => server.close(done))));
    },
  };
}
