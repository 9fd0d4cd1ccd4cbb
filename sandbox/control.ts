import type { PushMessage } from "../platform/vendors/pushMessaging";
import { devices, type DeviceType } from "./page/devices";
import type { AnalyticsEvent, SentEmail, SandboxState } from "./sandboxState";
import { scenarios, prepareAppLaunch, type AppLaunch } from "./scenarios";
import {
  NetworkSimulation,
  matchesFilter,
  type NetworkState,
  type ResponseRule,
  type RequestFilter,
} from "./server/NetworkSimulation";
import type { LoggedRequest } from "./server/createRequestListener";
import { services } from "./services";
import type { Charge } from "./services/gateways";

/**
 * Operations that inspect or change a running sandbox. Tests call them directly. The control panel next to the app
 * and `curl` call them over HTTP, for example at `/control/emails`.
 */
export interface SandboxControl {
  /** Returns the requests since the last reset, oldest first. */
  requests(filter?: RequestFilter): readonly LoggedRequest[];
  /** Returns the emails that the services have sent, oldest first. */
  emails(): readonly SentEmail[];
  /** Returns the events that the app has sent to an analytics service, oldest first. */
  events(service?: string): readonly AnalyticsEvent[];
  /** Returns the payments that users have made, oldest first. */
  charges(): readonly Charge[];
  /** Returns the latest one-time password, or null. */
  lastCode(): string | null;
  /** Adds a response rule, which delays, replaces or drops the services' responses to certain requests. */
  rule(newRule: ResponseRule): void;
  /** Simulates a slow or lost connection to the services. The web page that contains the app still loads. */
  network(change: Partial<NetworkState>): void;
  /** Selects the type of device that the web build imitates. Takes effect when the app is reloaded. */
  platform(deviceType: DeviceType): void;
  /** Rotates the simulated phone or tablet in which the sandbox's web page shows the app. */
  orientation(newOrientation: Orientation): void;
  /** Sends a push notification to all registered devices. Returns the number of devices. */
  deliver(message: PushMessage): number;
  /** Grants or denies the permission for push notifications. Takes effect when the app is launched again. */
  allowPushNotifications(isAllowed: boolean): void;
  /** Ends the network simulation, removes all response rules, clears the request log, and restores the sample data. */
  reset(): void;
  /**
   * Resets the sandbox and prepares a scenario, such as "Subscriber" or "Offline start". To start it, the caller must
   * write the returned values to the app's storage and launch the app, with the returned link if there is one.
   */
  enter(scenario: string): AppLaunch;
  /** Returns a logged request with its headers and body. */
  request(id: number): LoggedRequest | null;
  /** Returns everything that the control panel shows. */
  overview(): Overview;
}

type Orientation = "portrait" | "landscape";

/** State of the sandbox, as shown in the control panel next to the app. */
export interface Overview {
  network: NetworkState;
  /** Type of device that the app imitates in the browser. */
  platform: DeviceType;
  orientation: Orientation;
  /** True if the app has the permission for push notifications. */
  allowsPushNotifications: boolean;
  emails: readonly SentEmail[];
  charges: readonly Charge[];
  events: readonly AnalyticsEvent[];
  requests: readonly Pick<LoggedRequest, "id" | "service" | "method" | "path" | "status">[];
}

interface SandboxControlOptions {
  networkSimulation: NetworkSimulation;
  requestLog: LoggedRequest[];
  settings: { PLATFORM: DeviceType };
  getState: () => SandboxState;
  resetState: () => void;
  /** Called after a change that the control panel or the app must show. */
  onChange: () => void;
  /**
   * Called when there is a new push notification. The app then fetches it from the sandbox, which replaces the real
   * push service.
   */
  onPushNotification: () => void;
}

/** Creates the operations with which tests and the control panel inspect or change the sandbox. */
export function createSandboxControl({
  networkSimulation,
  requestLog,
  settings,
  getState,
  resetState,
  onChange,
  onPushNotification,
}: SandboxControlOptions): SandboxControl {
  const isShownInPanel = ({ service }: LoggedRequest) =>
    !services.find(({ name }) => name === service)?.isHiddenInPanel;
  let orientation: Orientation = "portrait";
  const control: SandboxControl = {
    requests: (filter = {}) => requestLog.filter((request) => matchesFilter(filter, request)),
    emails: () => getState().emails,
    events: (service = "engagement") => getState().events.filter((event) => event.service === service),
    charges: () => getState().charges.list,
    lastCode: () => getState().emails.findLast(({ code }) => code)?.code ?? null,
    rule: (newRule) => networkSimulation.addRule(newRule),
    network(change) {
      networkSimulation.state = { ...networkSimulation.state, ...change };
      onChange();
    },
    platform(deviceType) {
      if (!Object.hasOwn(devices, deviceType))
        throw new Error(`No device "${deviceType}"; there are: ${Object.keys(devices).join(", ")}`);
      settings.PLATFORM = deviceType;
    },
    orientation(newOrientation) {
      orientation = newOrientation;
    },
    deliver(message) {
      const { users, messages } = getState();
      for (const token of users.userIdsByDeviceToken.keys())
        messages.pending.set(token, [...(messages.pending.get(token) ?? []), message]);
      onPushNotification();
      return users.userIdsByDeviceToken.size;
    },
    allowPushNotifications(isAllowed) {
      getState().messages.isAllowed = isAllowed;
      onChange();
    },
    reset() {
      networkSimulation.reset();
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
      for (const rule of scenario.rules ?? []) networkSimulation.addRule(rule);
      if (scenario.network) control.network(scenario.network);
      return prepareAppLaunch(scenario, getState());
    },
    request: (id) => requestLog.find((request) => request.id === id) ?? null,
    overview: () => ({
      network: networkSimulation.state,
      platform: settings.PLATFORM,
      orientation,
      allowsPushNotifications: getState().messages.isAllowed,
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
