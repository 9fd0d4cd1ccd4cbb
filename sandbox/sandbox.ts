import type { Server } from "node:http";

import { createControl, type Control } from "./control";
import { Push } from "./page/push";
import { pageServer } from "./page/server";
import { Conditions } from "./server/conditions";
import { host, type Received } from "./server/host";
import { listen } from "./server/listen";
import { router } from "./server/router";
import type { Settings } from "./server/service";
import { services } from "./services";
import { createWorld } from "./world";

/** The page's port; the services follow it in their order. The committed settings point there. */
export const FIRST_PORT = 4400;
const KEPT_REQUESTS = 5000;

interface Options {
  /** 0 takes free ports for everything. */
  port?: number;
  /** A name or address of this machine that others reach it by; otherwise only this machine does. */
  host?: string;
  /** The folder with the app's browser build, or the address of its development server. */
  app: string;
}

export interface Sandbox extends Control {
  /** The page with the phone and the panel. */
  address: string;
  /** The app alone. */
  app: string;
  settings: Settings;
  close(): Promise<void>;
}

/** What the app must know to find the services at these origins. */
export const settingsFor = (originOf: (index: number) => string): Settings =>
  Object.assign({}, ...services.map((service, i) => service.settings(originOf(i))));

/** The same for a build, which takes its settings from variables: EXPO_PUBLIC_APP_DOWNLOAD_URL for appDownloadURL. */
export const variablesOf = (settings: Settings): Record<string, string> =>
  Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      `EXPO_PUBLIC_${name.replace(/([a-z])([A-Z])/g, "$1_$2").toUpperCase()}`,
      value,
    ]),
  );

export async function startSandbox({ port = FIRST_PORT, host: name, app }: Options): Promise<Sandbox> {
  const interfaces = name ? "0.0.0.0" : "127.0.0.1";
  const origin = (at: number) => `http://${name ?? "localhost"}:${at}`;
  const conditions = new Conditions();
  const received: Received[] = [];
  const push = new Push();
  const settings = { PLATFORM: "android" } as Settings & { PLATFORM: string };
  const servers: { server: Server; port: number }[] = [];
  const changed = () => {
    const { offline } = conditions.network;
    push.send(offline ? "offline" : "online");
    if (offline) for (const { server } of servers.slice(0, services.length)) server.closeAllConnections();
  };

  let world = createWorld(settings);
  let routers = services.map((service) => router(service.open(world)));
  let count = 0;

  const note = (request: Omit<Received, "id">) => {
    const entry = { id: ++count, ...request };
    received.push(entry);
    if (received.length > KEPT_REQUESTS) received.shift();
    changed();
    return entry;
  };

  for (const [i, { name: service }] of services.entries()) {
    const find: ReturnType<typeof router> = (method, path) => routers[i]?.(method, path) ?? null;
    const handle = host({ service, find, conditions, note, noted: changed });
    servers.push(await listen(handle, port && port + 1 + i, interfaces));
  }
  Object.assign(
    settings,
    settingsFor((i) => origin(servers[i]?.port ?? 0)),
  );

  const control = createControl({
    conditions,
    received,
    settings,
    changed,
    messagesWait: () => push.send("message"),
    world: () => world,
    restart() {
      world = createWorld(settings);
      routers = services.map((service) => router(service.open(world)));
    },
  });

  const page = pageServer({ app, control, push, settings: () => settings });
  const first = await listen(page.request, port, interfaces);
  first.server.on("upgrade", page.upgrade);
  servers.push(first);

  return {
    ...control,
    address: `${origin(first.port)}/`,
    app: `${origin(first.port)}/app`,
    settings,
    async close() {
      push.close();
      for (const { server } of servers) server.closeAllConnections();
      await Promise.all(servers.map(({ server }) => new Promise((done) => server.close(done))));
    },
  };
}
