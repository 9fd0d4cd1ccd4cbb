import type { PushMessage } from "../platform/vendors/pushMessaging";
import { Conditions, fits, type Network, type Rule, type Which } from "./server/conditions";
import type { Received } from "./server/host";
import { services } from "./services";
import type { Charge } from "./services/gateways";
import { situations, startOf, type Start } from "./situations";
import type { AppEvent, Letter, World } from "./world";

/** What a journey, the panel or a person can ask of a running sandbox. */
export interface Control {
  /** The requests received since the start or the last reset, the oldest first. */
  requests(which?: Which): readonly Received[];
  /** The e-mails that the services sent. */
  letters(): readonly Letter[];
  /** What the app told a service of the reader's doings, the oldest first. */
  events(service?: string): readonly AppEvent[];
  /** What the gateways took from readers, the oldest first. */
  charges(): readonly Charge[];
  /** The newest one-time code, or null. */
  lastCode(): string | null;
  /** Delays, replaces or withholds answers; see `Rule`. */
  rule(rule: Rule): void;
  /** Offline refuses every service and tells the app's page; the page itself stays. */
  network(change: Partial<Network>): void;
  /** Which phone's side the browser shows. */
  platform(name: "android" | "ios"): void;
  /** Sends a message to every device that the profile backend knows a reader of. Gives their number. */
  deliver(message: PushMessage): number;
  /** Whether readers let the app show messages; it asks at its next start. */
  allowMessages(isAllowed: boolean): void;
  /** Forgets rules, requests and all that was written. */
  reset(): void;
  /** A reset, then the situation's own; gives how the app opens in it. */
  enter(situation: string): Start;
  /** One request with all that came with it. */
  request(id: number): Received | null;
  /** What the panel shows. */
  overview(): Overview;
}

export interface Overview {
  network: Network;
  platform: string;
  allowsMessages: boolean;
  letters: readonly Letter[];
  charges: readonly Charge[];
  events: readonly AppEvent[];
  requests: readonly Pick<Received, "id" | "service" | "method" | "path" | "status">[];
}

interface Parts {
  conditions: Conditions;
  received: Received[];
  settings: { PLATFORM: string };
  world: () => World;
  restart: () => void;
  changed: () => void;
  /** Tells the app that messages wait for it. */
  messagesWait: () => void;
}

export function createControl({
  conditions,
  received,
  settings,
  world,
  restart,
  changed,
  messagesWait,
}: Parts): Control {
  const isListed = ({ service }: Received) => !services.find(({ name }) => name === service)?.unlisted;
  const control: Control = {
    requests: (which = {}) => received.filter((request) => fits(which, request)),
    letters: () => world().letters,
    events: (service = "engagement") => world().events.filter((event) => event.service === service),
    charges: () => world().charges.list,
    lastCode: () => world().letters.findLast(({ code }) => code)?.code ?? null,
    rule: (rule) => conditions.add(rule),
    network(change) {
      conditions.network = { ...conditions.network, ...change };
      changed();
    },
    platform(name) {
      settings.PLATFORM = name;
    },
    deliver(message) {
      const { users, messages } = world();
      for (const token of users.devices.keys())
        messages.waiting.set(token, [...(messages.waiting.get(token) ?? []), message]);
      messagesWait();
      return users.devices.size;
    },
    allowMessages(isAllowed) {
      world().messages.isAllowed = isAllowed;
      changed();
    },
    reset() {
      conditions.clear();
      received.length = 0;
      restart();
      changed();
    },
    enter(name) {
      const situation = situations.find((each) => each.name === name);
      if (!situation)
        throw new Error(`No situation "${name}"; there are: ${situations.map((each) => each.name).join(", ")}`);
      control.reset();
      for (const rule of situation.rules ?? []) conditions.add(rule);
      if (situation.network) control.network(situation.network);
      return startOf(situation, world());
    },
    request: (id) => received.find((request) => request.id === id) ?? null,
    overview: () => ({
      network: conditions.network,
      platform: settings.PLATFORM,
      allowsMessages: world().messages.isAllowed,
      letters: world().letters.slice(-5),
      charges: world().charges.list,
      events: world().events.slice(-30),
      requests: received
        .filter(isListed)
        .slice(-60)
        .map(({ id, service, method, path, status }) => ({ id, service, method, path, status })),
    }),
  };
  return control;
}
