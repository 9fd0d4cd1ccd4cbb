import type { Server } from "node:http";

import { createSandboxControl, type SandboxControl } from "./control";
import { PageNotifier } from "./page/PageNotifier";
import { createPageServer } from "./page/createPageServer";
import type { DeviceName } from "./page/devices";
import { createSandboxState } from "./sandboxState";
import { NetworkSimulation } from "./server/NetworkSimulation";
import { createRequestListener, type LoggedRequest } from "./server/createRequestListener";
import { createRouter, type Router } from "./server/createRouter";
import { listen } from "./server/listen";
import type { Settings } from "./server/service";
import { services } from "./services";

/**
 * Port of the web page that shows the app next to the sandbox's control panel. The services use the next ports, in the
 * order of `services`. `.env` contains these ports.
 */
export const FIRST_PORT = 4400;
const MAX_RECORDED_REQUESTS = 5000;

interface SandboxOptions {
  /** 0 selects free ports. */
  port?: number;
  /** Host name or IP address for access from other devices. Without it, only this machine can connect. */
  host?: string;
  /** Folder of the web build, or URL of the development server. */
  app: string;
}

export interface Sandbox extends SandboxControl {
  /** URL of the web page that shows the app next to the sandbox's control panel. */
  url: string;
  /** URL of the app alone, without the control panel. */
  appUrl: string;
  settings: Settings;
  close(): Promise<void>;
}

/**
 * Creates the app settings that point to the services. `getServiceOrigin` returns the origin of the service at an
 * index.
 */
export const createSettings = (getServiceOrigin: (index: number) => string): Settings =>
  Object.assign({}, ...services.map((service, i) => service.createSettings(getServiceOrigin(i))));

/** Converts settings to environment variables: `appDownloadURL` becomes `EXPO_PUBLIC_APP_DOWNLOAD_URL`. */
export const toEnvVariables = (settings: Settings): Record<string, string> =>
  Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      `EXPO_PUBLIC_${name.replace(/([a-z])([A-Z])/g, "$1_$2").toUpperCase()}`,
      value,
    ]),
  );

export async function startSandbox({ port = FIRST_PORT, host: hostName, app }: SandboxOptions): Promise<Sandbox> {
  const listenAddress = hostName ? "0.0.0.0" : "127.0.0.1";
  const getOrigin = (portNumber: number) => `http://${hostName ?? "localhost"}:${portNumber}`;
  const networkSimulation = new NetworkSimulation();
  const requestLog: LoggedRequest[] = [];
  const pageNotifier = new PageNotifier();
  const settings = { PLATFORM: "android" } as Settings & { PLATFORM: DeviceName };
  const servers: { server: Server; port: number }[] = [];
  /**
   * Tells all open browser tabs whether the simulated network is offline. Also called after other changes, such as a
   * new request, because the control panel refreshes after each of these messages. While the network is offline, also
   * closes the services' connections.
   */
  const updateOpenPages = () => {
    const { offline } = networkSimulation.state;
    pageNotifier.send(offline ? "offline" : "online");
    if (offline) for (const { server } of servers.slice(0, services.length)) server.closeAllConnections();
  };

  let state = createSandboxState(settings);
  let routers = services.map((service) => createRouter(service.createRoutes(state)));
  let lastRequestId = 0;

  const logRequest = (request: Omit<LoggedRequest, "id">) => {
    const loggedRequest = { id: ++lastRequestId, ...request };
    requestLog.push(loggedRequest);
    if (requestLog.length > MAX_RECORDED_REQUESTS) requestLog.shift();
    updateOpenPages();
    return loggedRequest;
  };

  for (const [i, { name: service }] of services.entries()) {
    const findRoute: Router = (method, path) => routers[i]?.(method, path) ?? null;
    const listener = createRequestListener({
      service,
      findRoute,
      networkSimulation,
      logRequest,
      onResponse: updateOpenPages,
    });
    servers.push(await listen(listener, port && port + 1 + i, listenAddress));
  }
  Object.assign(
    settings,
    createSettings((i) => getOrigin(servers[i]?.port ?? 0)),
  );

  const control = createSandboxControl({
    networkSimulation,
    requestLog,
    settings,
    onChange: updateOpenPages,
    onMessage: () => pageNotifier.send("message"),
    getState: () => state,
    resetState() {
      state = createSandboxState(settings);
      routers = services.map((service) => createRouter(service.createRoutes(state)));
    },
  });

  const pageHandlers = createPageServer({ app, control, notifier: pageNotifier, settings: () => settings });
  const pageServer = await listen(pageHandlers.request, port, listenAddress);
  pageServer.server.on("upgrade", pageHandlers.upgrade);
  servers.push(pageServer);

  return {
    ...control,
    url: `${getOrigin(pageServer.port)}/`,
    appUrl: `${getOrigin(pageServer.port)}/app`,
    settings,
    async close() {
      pageNotifier.close();
      for (const { server } of servers) server.closeAllConnections();
      await Promise.all(servers.map(({ server }) => new Promise((resolve) => server.close(resolve))));
    },
  };
}
