import type { SettingName } from "../../data/config/settings";
import { isPlainObject, type PlainObject } from "../../data/store/plainObject";
import type { SandboxState } from "../sandboxState";
import type { Situation } from "../situations";

/** A parsed request. */
export interface Call {
  method: string;
  path: string;
  /** Decoded values of the route's `:name` segments. */
  params: Readonly<Record<string, string>>;
  query: Readonly<Record<string, string>>;
  headers: Readonly<Record<string, string>>;
  /** Parsed JSON, or text if it isn't JSON. Undefined without a body. */
  body: unknown;
}

/** Returns or throws the response. */
export type Handler = (call: Call) => Response | Promise<Response>;
/** Handlers by route, such as `"GET /stories/:id"`. A final `*` matches the rest of the path, as `params.rest`. */
export type Routes = Readonly<Record<string, Handler>>;
export type Settings = Partial<Record<SettingName, string>>;

/** A service, or one part of it. */
export interface ServiceModule {
  /** Called at startup and after each reset. State that only this module needs belongs in its closure. */
  createRoutes: (state: SandboxState) => Routes;
  /** Situations that the panel lists for this module. */
  situations?: readonly Situation[];
}

export interface Service extends ServiceModule {
  name: string;
  /** App settings that point to this service. */
  settings: (origin: string) => Settings;
  isHiddenInPanel?: true;
}

export const mergeModules = (modules: readonly ServiceModule[]): ServiceModule => ({
  createRoutes: (state) => Object.assign({}, ...modules.map(({ createRoutes }) => createRoutes(state))),
  situations: modules.flatMap(({ situations = [] }) => situations),
});

/** Returns a JSON object unchanged, and an empty object for any other body. */
export const toPlainObject = (body: unknown): PlainObject => (isPlainObject(body) ? body : {});

export const toText = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/** Parses a non-negative integer from a query. */
export function toInteger(value: string | undefined, fallback: number) {
  const number = Number(value);
  return value && Number.isInteger(number) && number >= 0 ? number : fallback;
}
