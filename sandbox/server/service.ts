import type { SettingName } from "../../data/config/settings";
import { isPlainObject, type PlainObject } from "../../data/store/plainObject";
import type { SandboxState } from "../sandboxState";
import type { Scenario } from "../scenarios";

/** A parsed request. */
export interface ServiceRequest {
  method: string;
  path: string;
  /** Decoded values of the route's `:name` segments. */
  params: Readonly<Record<string, string>>;
  query: Readonly<Record<string, string>>;
  headers: Readonly<Record<string, string>>;
  /** Parsed JSON, or text if it isn't JSON. Undefined without a body. */
  body: unknown;
}

/** Handles a request. Can also throw a response, to return an error from a nested function. */
export type Handler = (request: ServiceRequest) => Response | Promise<Response>;
/** Handlers by route, such as `"GET /stories/:id"`. A final `*` matches the rest of the path, as `params.rest`. */
export type Routes = Readonly<Record<string, Handler>>;
/** Values of the settings that the app reads from environment variables, such as the URLs of the services. */
export type AppSettings = Partial<Record<SettingName, string>>;

/** A service, or a group of its endpoints. */
export interface ServiceModule {
  /**
   * Called at startup and after each reset. State that only this module uses can be in local variables of this
   * function.
   */
  createRoutes: (state: SandboxState) => Routes;
  /** Scenarios that show this module's features, such as "Locked story". */
  scenarios?: readonly Scenario[];
}

export interface Service extends ServiceModule {
  name: string;
  /** App settings that point to this service. */
  createSettings: (origin: string) => AppSettings;
  /** If true, the control panel doesn't list the requests to this service. */
  isHiddenInPanel?: true;
}

export const mergeModules = (modules: readonly ServiceModule[]): ServiceModule => ({
  createRoutes: (state) => Object.assign({}, ...modules.map(({ createRoutes }) => createRoutes(state))),
  scenarios: modules.flatMap(({ scenarios = [] }) => scenarios),
});

/** Returns a JSON object unchanged, and an empty object for any other body. */
export const toPlainObject = (body: unknown): PlainObject => (isPlainObject(body) ? body : {});

/** Returns a string without surrounding spaces, and an empty string for any other value. */
export const toText = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/** Parses a non-negative integer from a query. */
export function toInteger(value: string | undefined, fallback: number) {
  const number = Number(value);
  return value && Number.isInteger(number) && number >= 0 ? number : fallback;
}
