import type { Server } from "node:http";

import { createSandboxControl, type SandboxControl } from "./control";
import { PageNotifier } from "./page/PageNotifier";
import { createPageServer } from "./page/createPageServer";
import type { DeviceType } from "./page/devices";
import { createSandboxState } from "./sandboxState";
import { NetworkSimulation } from "./server/NetworkSimulation";
import { createRequestListener, type LoggedRequest } from "./server/createRequestListener";
import { createRouter, type Router } from "./server/createRouter";
import { listen } from "./server/listen";
import type { AppSettings } from "./server/service";
import { services } from "./services";

/**
 * Port of the web page that shows the app next to the sandbox's control panel. The services use the next ports, in the
 * order of `services`. `.env` contains these ports.
 */
export const FIRST_PORT = 4400;
const MAX_RECORDED_REQUESTS = 5000;

interface SandboxOptions {
  /** Port of the web page. The services use the next ports. With 0, the system picks a free port for each server. */
  port?: number;
  /** Host name or IP address for access from other devices. Without it, only this machine can connect. */
  host?: string;
  /** Folder of the web build, or URL of the development server. */
  appLocation: string;
}

export interface Sandbox extends SandboxControl {
  /** URL of the web page that shows the app next to the sandbox's control panel. */
  url: string;
  /** URL of the app alone, without the control panel. */
  appUrl: string;
  settings: AppSettings;
  close(): Promise<void>;
}

/**
 * Creates the app settings that point to the services. `getServiceOrigin` returns the origin of the service at an
 * index.
 */
export const createSettings = (getServiceOrigin: (index: number) => string): AppSettings =>
  Object.assign({}, ...services.map((service, i) => service.createSettings(getServiceOrigin(i))));

/** Converts settings to environment variables: `appDownloadURL` becomes `EXPO_PUBLIC_APP_DOWNLOAD_URL`. */
export const toEnvVariables = (settings: AppSettings): Record<string, string> =>
  Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      `EXPO_PUBLIC_${name.replace(/([a-z])([A-Z])/g, "$1_$2").toUpperCase()}`,
      value,
    ]),
  );

export async function startSandbox({
  port = FIRST_PORT,
  host: hostName,
  appLocation,
}: SandboxOptions): Promise<Sandbox> {
  const listenAddress = hostName ? "0.0.0.0" : "127.0.0.1";
  const getOrigin = (portNumber: number) => `http://${hostName ?? "localhost"}:${portNumber}`;
  const networkSimulation = new NetworkSimulation();
  const requestLog: LoggedRequest[] = [];
  const pageNotifier = new PageNotifier();
  const settings = { PLATFORM: "android" } as AppSettings & { PLATFORM: DeviceType };
  const servers: { server: Server; port: number }[] = [];
  /**
   * Tells all open browser tabs whether the simulated network is offline. The control panel refreshes at each of these
   * messages, so this function is also called after other changes that the panel shows, such as a new request.
   */
  const notifyOpenPages = () => {
    const { offline } = networkSimulation.state;
    pageNotifier.send(offline ? "offline" : "online");
    // Going offline also interrupts pending requests.
    if (offline) for (const { server } of servers.slice(0, services.length)) server.closeAllConnections();
  };

  let state = createSandboxState(settings);
  let routers = services.map((service) => createRouter(service.createRoutes(state)));
  let lastRequestId = 0;

  const logRequest = (request: Omit<LoggedRequest, "id">) => {
    const loggedRequest = { id: ++lastRequestId, ...request };
    requestLog.push(loggedRequest);
    if (requestLog.length > MAX_RECORDED_REQUESTS) requestLog.shift();
    notifyOpenPages();
    return loggedRequest;
  };

  for (const [i, { name: serviceName }] of services.entries()) {
    const findRoute: Router = (method, path) => routers[i]?.(method, path) ?? null;
    const listener = createRequestListener({
      serviceName,
      findRoute,
      networkSimulation,
      logRequest,
      onResponse: notifyOpenPages,
    });
    servers.push(await listen(listener, port && port + 1 + i, listenAddress));
  }
  Object.assign(
    settings,
    createSettings((i) => getOrigin(servers[i]?.port ?? 0)),
  );

  const sandboxControl = createSandboxControl({
    networkSimulation,
    requestLog,
    settings,
    onChange: notifyOpenPages,
    onPushNotification: () => pageNotifier.send("message"),
    getState: () => state,
    resetState() {
      state = createSandboxState(settings);
      routers = services.map((service) => createRouter(service.createRoutes(state)));
    },
  });

  const pageHandlers = createPageServer({ appLocation, sandboxControl, pageNotifier, settings: () => settings });
  const { server: pageServer, port: pagePort } = await listen(pageHandlers.handleRequest, port, listenAddress);
  pageServer.on("upgrade", pageHandlers.handleWebSocket);
  servers.push({ server: pageServer, port: pagePort });

  return {
    ...sandboxControl,
    url: `${getOrigin(pagePort)}/`,
    appUrl: `${getOrigin(pagePort)}/app`,
    settings,
    async close() {
      pageNotifier.close();
      for (const { server } of servers) server.closeAllConnections();
      await Promise.all(servers.map(({ server }) => new Promise((resolve) => server.close(resolve))));
    },
  };
}
