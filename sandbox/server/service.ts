import type { SettingName } from "../../data/config/settings";
import { isPlainObject, type PlainObject } from "../../data/store/plainObject";
import type { SandboxState } from "../sandboxState";
import type { Situation } from "../situations";

/** A request as the service gets it. */
export interface Call {
  method: string;
  path: string;
  /** The values of the route's `:name` parts, decoded. */
  params: Readonly<Record<string, string>>;
  query: Readonly<Record<string, string>>;
  headers: Readonly<Record<string, string>>;
  /** Parsed JSON, else the text; undefined without a body. */
  body: unknown;
}

/** A handler may also throw its answer. */
export type Handler = (call: Call) => Response | Promise<Response>;
/** `"GET /stories/:id"`; a closing `*` takes the rest of the path as `rest`. */
export type Routes = Readonly<Record<string, Handler>>;
export type Settings = Partial<Record<SettingName, string>>;

/** One of the things that a service does. */
export interface ServiceModule {
  /** Called at the start and at each reset. What nobody else needs to know of the run lives in here. */
  createRoutes: (state: SandboxState) => Routes;
  /** What the panel offers to see it at work. */
  situations?: readonly Situation[];
}

export interface Service extends ServiceModule {
  name: string;
  /** What the app is told so that it finds this service. */
  settings: (origin: string) => Settings;
  /** The panel's list of requests leaves this service out. */
  unlisted?: true;
}

export const mergeModules = (parts: readonly ServiceModule[]): ServiceModule => ({
  createRoutes: (state) => Object.assign({}, ...parts.map(({ createRoutes }) => createRoutes(state))),
  situations: parts.flatMap(({ situations = [] }) => situations),
});

/** The fields of a JSON body; anything else has none. */
export const toPlainObject = (body: unknown): PlainObject => (isPlainObject(body) ? body : {});

export const toText = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/** A whole number from a query, or the one that the service takes by itself. */
export function toInteger(value: string | undefined, otherwise: number) {
  const number = Number(value);
  return value && Number.isInteger(number) && number >= 0 ? number : otherwise;
}
