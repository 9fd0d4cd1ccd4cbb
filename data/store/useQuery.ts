import { useState, useSyncExternalStore } from "react";

import type { EndpointKey, PayloadOf } from "../endpoints";
import type { Dashboard, DASHBOARD_REDUCER } from "./dashboard";
import { getDashboard, subscribe } from "./dashboardState";
import { toFilterPath, readSlice, type EndpointSlice, type Filter } from "./slice";

type ReducerName = typeof DASHBOARD_REDUCER;
type SliceField = keyof EndpointSlice;

interface SliceQuery<Key, Field, Default> {
  key: Key;
  filter?: Filter;
  requiredKey?: readonly Field[];
  /** The data while the slice has none. */
  default?: Default;
  /** The loader until a first call has ended. */
  initialLoaderState?: boolean;
}
interface FieldsQuery<Field> {
  requiredKey: readonly Field[];
}
interface PathQuery<Field extends string, Default> {
  query: `.${Field}`;
  default?: Default;
}

type SliceResult<Data> = Required<Pick<EndpointSlice, "loader" | "initialState">> &
  Omit<EndpointSlice, "data"> & { data: Data };

const hasSameValues = (first: object, second: object) => {
  const values = Object.entries(first);
  return (
    values.length === Object.keys(second).length &&
    values.every(([name, value]) => Object.is(value, (second as Record<string, unknown>)[name]))
  );
};

/** Gives the last answer again while nothing in it has changed, so that a reader is drawn again only when it has. */
function createResultCache() {
  let last: object = {};
  return <Read extends object>(result: Read) => {
    if (!hasSameValues(last, result)) last = result;
    return last as Read;
  };
}

const pick = (from: object, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, (from as Record<string, unknown>)[name]]));

const sliceFields: readonly SliceField[] = [
  "data",
  "loader",
  "lastUpdated",
  "initialState",
  "infiniteEnd",
  "isInfiniteEnd",
  "failedWith",
];

type AnyQuery = Partial<SliceQuery<EndpointKey, string, unknown> & PathQuery<string, unknown>>;

function read(dashboard: Dashboard, { key, filter, requiredKey, query, initialLoaderState = false }: AnyQuery) {
  if (query) return { value: pick(dashboard, [query.slice(1)])[query.slice(1)] };
  if (!key) return pick(dashboard, requiredKey ?? []);
  const slice = readSlice(dashboard[key], toFilterPath(filter));
  const initialState = slice.initialState !== false;
  const loader = slice.loader || (initialState && initialLoaderState);
  return pick({ ...slice, initialState, loader }, requiredKey ?? sliceFields);
}

/** A live read of the app's state. The caller is drawn again when what it reads has changed. */
export function useQuery<Key extends EndpointKey, Field extends SliceField = SliceField, Default = undefined>(
  tree: ReducerName,
  options: SliceQuery<Key, Field, Default>,
): Pick<SliceResult<PayloadOf<Key> | Default>, Field>;
export function useQuery<Field extends keyof Dashboard>(
  tree: ReducerName,
  options: FieldsQuery<Field>,
): Pick<Dashboard, Field>;
export function useQuery<Field extends keyof Dashboard & string, Default = undefined>(
  tree: ReducerName,
  options: PathQuery<Field, Default>,
): NonNullable<Dashboard[Field]> | Default;
export function useQuery(_tree: ReducerName, options: AnyQuery): unknown {
  const [reuseResult] = useState(createResultCache);
  const result = useSyncExternalStore(subscribe, () => reuseResult(read(getDashboard(), options)));
  if (options.query) return result.value ?? options.default;
  return "data" in result ? { ...result, data: result.data ?? options.default } : result;
}
