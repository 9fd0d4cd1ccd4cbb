import type { PushMessage } from "../platform/vendors/pushMessaging";
import { devices, type DeviceName } from "./page/devices";
import type { AppEvent, SentEmail, SandboxState } from "./sandboxState";
import { scenarios, prepareAppLaunch, type AppLaunch } from "./scenarios";
import {
  TestConditions,
  matchesFilter,
  type NetworkState,
  type ResponseRule,
  type RequestFilter,
} from "./server/TestConditions";
import type { LoggedRequest } from "./server/createRequestListener";
import { services } from "./services";
import type { Charge } from "./services/gateways";

/** Operations of a running sandbox, for tests, the control panel and `curl` (at `/control/`). */
export interface Control {
  /** Returns the requests since the last reset, oldest first. */
  requests(filter?: RequestFilter): readonly LoggedRequest[];
  /** Returns the emails that the services have sent, oldest first. */
  emails(): readonly SentEmail[];
  /** Returns the events that the app has sent to an analytics service, oldest first. */
  events(service?: string): readonly AppEvent[];
  /** Returns the captured payments, oldest first. */
  charges(): readonly Charge[];
  /** Returns the latest one-time password, or null. */
  lastCode(): string | null;
  /** Delays, replaces or drops responses. */
  rule(rule: ResponseRule): void;
  /** Slows down the services, or takes them offline. The page with the app still loads. */
  network(change: Partial<NetworkState>): void;
  /** Selects the device that the web build imitates. Takes effect when the app is reloaded. */
  platform(name: DeviceName): void;
  /** Rotates the device in the control panel. */
  orientation(name: Orientation): void;
  /** Sends a push notification to all registered devices. Returns the number of devices. */
  deliver(message: PushMessage): number;
  /** Grants or denies the permission for push notifications. Takes effect when the app is launched again. */
  allowMessages(isAllowed: boolean): void;
  /** Clears all rules, requests and stored data. */
  reset(): void;
  /** Resets the sandbox and prepares a scenario. Returns the storage and link with which the app must be launched. */
  enter(scenario: string): AppLaunch;
  /** Returns a request with its headers and body. */
  request(id: number): LoggedRequest | null;
  /** Returns everything that the control panel shows. */
  overview(): Overview;
}

type Orientation = "portrait" | "landscape";

/** Everything that the control panel shows. */
export interface Overview {
  network: NetworkState;
  platform: DeviceName;
  orientation: Orientation;
  /** True if the app has the permission for push notifications. */
  allowsMessages: boolean;
  emails: readonly SentEmail[];
  charges: readonly Charge[];
  events: readonly AppEvent[];
  requests: readonly Pick<LoggedRequest, "id" | "service" | "method" | "path" | "status">[];
}

interface ControlOptions {
  /** The simulated network, and the rules that change responses. */
  conditions: TestConditions;
  requestLog: LoggedRequest[];
  settings: { PLATFORM: DeviceName };
  getState: () => SandboxState;
  resetState: () => void;
  /** Called after a change that the control panel or the app must show. */
  onChange: () => void;
  /** Called when the app can fetch a new push notification. */
  onMessage: () => void;
}

export function createControl({
  conditions,
  requestLog,
  settings,
  getState,
  resetState,
  onChange,
  onMessage,
}: ControlOptions): Control {
  const isShownInPanel = ({ service }: LoggedRequest) =>
    !services.find(({ name }) => name === service)?.isHiddenInPanel;
  let orientation: Orientation = "portrait";
  const control: Control = {
    requests: (filter = {}) => requestLog.filter((request) => matchesFilter(filter, request)),
    emails: () => getState().emails,
    events: (service = "engagement") => getState().events.filter((event) => event.service === service),
    charges: () => getState().charges.list,
    lastCode: () => getState().emails.findLast(({ code }) => code)?.code ?? null,
    rule: (rule) => conditions.add(rule),
    network(change) {
      conditions.network = { ...conditions.network, ...change };
      onChange();
    },
    platform(name) {
      if (!Object.hasOwn(devices, name))
        throw new Error(`No device "${name}"; there are: ${Object.keys(devices).join(", ")}`);
      settings.PLATFORM = name;
    },
    orientation(name) {
      orientation = name;
    },
    deliver(message) {
      const { users, messages } = getState();
      for (const token of users.userIdsByDeviceToken.keys())
        messages.pending.set(token, [...(messages.pending.get(token) ?? []), message]);
      onMessage();
      return users.userIdsByDeviceToken.size;
    },
    allowMessages(isAllowed) {
      getState().messages.isAllowed = isAllowed;
      onChange();
    },
    reset() {
      conditions.clear();
      requestLog.length = 0;
      resetState();
      onChange();
    },
    enter(name) {
      const scenario = scenarios.find((scenario) => scenario.name === name);
      if (!scenario)
        throw new Error(
          `Unknown scenario "${name}". Available: ${scenarios.map((scenario) => scenario.name).join(", ")}`,
        );
      control.reset();
      for (const rule of scenario.rules ?? []) conditions.add(rule);
      if (scenario.network) control.network(scenario.network);
      return prepareAppLaunch(scenario, getState());
    },
    request: (id) => requestLog.find((request) => request.id === id) ?? null,
    overview: () => ({
      network: conditions.network,
      platform: settings.PLATFORM,
      orientation,
      allowsMessages: getState().messages.isAllowed,
      emails: getState().emails.slice(-5),
      charges: getState().charges.list,
      events: getState().events.slice(-30),
      requests: requestLog
        .filter(isShownInPanel)
        .slice(-60)
        .map(({ id, service, method, path, status }) => ({ id, service, method, path, status })),
    }),
  };
  return control;
}
