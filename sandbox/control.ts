import type { PushMessage } from "../platform/vendors/pushMessaging";
import type { AppEvent, SentEmail, SandboxState } from "./sandboxState";
import { Conditions, matchesFilter, type Network, type Rule, type RequestFilter } from "./server/conditions";
import type { LoggedRequest } from "./server/createRequestListener";
import { services } from "./services";
import type { Charge } from "./services/gateways";
import { situations, prepareLaunch, type AppLaunch } from "./situations";

/** What a journey, the panel or a person can ask of a running sandbox. */
export interface Control {
  /** The requests received since the start or the last reset, the oldest first. */
  requests(which?: RequestFilter): readonly LoggedRequest[];
  /** The e-mails that the services sent. */
  emails(): readonly SentEmail[];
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
  enter(situation: string): AppLaunch;
  /** One request with all that came with it. */
  request(id: number): LoggedRequest | null;
  /** What the panel shows. */
  overview(): Overview;
}

export interface Overview {
  network: Network;
  platform: string;
  allowsMessages: boolean;
  emails: readonly SentEmail[];
  charges: readonly Charge[];
  events: readonly AppEvent[];
  requests: readonly Pick<LoggedRequest, "id" | "service" | "method" | "path" | "status">[];
}

interface ControlOptions {
  conditions: Conditions;
  requestLog: LoggedRequest[];
  settings: { PLATFORM: string };
  state: () => SandboxState;
  restart: () => void;
  onChange: () => void;
  /** Tells the app that messages wait for it. */
  onMessage: () => void;
}

export function createControl({
  conditions,
  requestLog,
  settings,
  state,
  restart,
  onChange,
  onMessage,
}: ControlOptions): Control {
  const isListed = ({ service }: LoggedRequest) => !services.find(({ name }) => name === service)?.unlisted;
  const control: Control = {
    requests: (which = {}) => requestLog.filter((request) => matchesFilter(which, request)),
    emails: () => state().emails,
    events: (service = "engagement") => state().events.filter((event) => event.service === service),
    charges: () => state().charges.list,
    lastCode: () => state().emails.findLast(({ code }) => code)?.code ?? null,
    rule: (rule) => conditions.add(rule),
    network(change) {
      conditions.network = { ...conditions.network, ...change };
      onChange();
    },
    platform(name) {
      settings.PLATFORM = name;
    },
    deliver(message) {
      const { users, messages } = state();
      for (const token of users.devices.keys())
        messages.pending.set(token, [...(messages.pending.get(token) ?? []), message]);
      onMessage();
      return users.devices.size;
    },
    allowMessages(isAllowed) {
      state().messages.isAllowed = isAllowed;
      onChange();
    },
    reset() {
      conditions.clear();
      requestLog.length = 0;
      restart();
      onChange();
    },
    enter(name) {
      const situation = situations.find((each) => each.name === name);
      if (!situation)
        throw new Error(`No situation "${name}"; there are: ${situations.map((each) => each.name).join(", ")}`);
      control.reset();
      for (const rule of situation.rules ?? []) conditions.add(rule);
      if (situation.network) control.network(situation.network);
      return prepareLaunch(situation, state());
    },
    request: (id) => requestLog.find((request) => request.id === id) ?? null,
    overview: () => ({
      network: conditions.network,
      platform: settings.PLATFORM,
      allowsMessages: state().messages.isAllowed,
      emails: state().emails.slice(-5),
      charges: state().charges.list,
      events: state().events.slice(-30),
      requests: requestLog
        .filter(isListed)
        .slice(-60)
        .map(({ id, service, method, path, status }) => ({ id, service, method, path, status })),
    }),
  };
  return control;
}
