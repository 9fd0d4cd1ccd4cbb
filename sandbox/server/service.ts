import type { SettingName } from "../../data/config/settings";
import { isFields, type Fields } from "../../data/store/fields";
import type { Situation } from "../situations";
import type { World } from "../world";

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
export interface Part {
  /** Called at the start and at each reset. What nobody else needs to know of the run lives in here. */
  open: (world: World) => Routes;
  /** What the panel offers to see it at work. */
  situations?: readonly Situation[];
}

export interface Service extends Part {
  name: string;
  /** What the app is told so that it finds this service. */
  settings: (origin: string) => Settings;
  /** The panel's list of requests leaves this service out. */
  unlisted?: true;
}

export const joined = (parts: readonly Part[]): Part => ({
  open: (world) => Object.assign({}, ...parts.map(({ open }) => open(world))),
  situations: parts.flatMap(({ situations = [] }) => situations),
});

/** The fields of a JSON body; anything else has none. */
export const fields = (body: unknown): Fields => (isFields(body) ? body : {});

export const text = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/** A whole number from a query, or the one that the service takes by itself. */
export function whole(value: string | undefined, otherwise: number) {
  const number = Number(value);
  return value && Number.isInteger(number) && number >= 0 ? number : otherwise;
}
