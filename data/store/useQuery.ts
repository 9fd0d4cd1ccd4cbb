import { useState, useSyncExternalStore } from "react";

import type { EndpointKey, ResponseDataOf } from "../endpoints";
import type { Dashboard, DASHBOARD_REDUCER } from "./dashboard";
import { toPathInData, getSliceAt, type EndpointSlice, type ItemIdOrPath } from "./slice";
import { getStoreState, subscribe } from "./storeState";

type ReducerName = typeof DASHBOARD_REDUCER;
type SliceField = keyof EndpointSlice;

/** Selects the state of an endpoint: its data, and whether it is loading. */
interface SliceQuery<Key, Field, Default> {
  key: Key;
  /** Filters by ID: only returns the data of the item with this ID, e.g. of one story. */
  filter?: ItemIdOrPath;
  /** Names of the fields that the component requires, e.g. "loader". If omitted, all fields are returned. */
  requiredKey?: readonly Field[];
  /** Returned while the slice has no data. */
  default?: Default;
  /** Value of `loader` until the first request has completed. */
  initialLoaderState?: boolean;
}
/** Selects several fields of the state. */
interface FieldsQuery<Field> {
  /** Names of the fields that the component requires, e.g. "isLoggedIn". */
  requiredKey: readonly Field[];
}
/** Selects a single field of the state, e.g. ".selectedFont". */
interface PathQuery<Field extends string, Default> {
  query: `.${Field}`;
  default?: Default;
}

/** The endpoint's state as `useQuery` returns it, with typed data. */
type SelectedSlice<Data> = Required<Pick<EndpointSlice, "loader" | "initialState">> &
  Omit<EndpointSlice, "data"> & { data: Data };

const hasSameValues = (first: object, second: object) => {
  const entries = Object.entries(first);
  return (
    entries.length === Object.keys(second).length &&
    entries.every(([name, value]) => Object.is(value, (second as Record<string, unknown>)[name]))
  );
};

/** Creates a function that returns the previous result if all fields are equal, so that components don't re-render. */
function createResultCache() {
  let lastResult: object = {};
  return <Result extends object>(result: Result) => {
    if (!hasSameValues(lastResult, result)) lastResult = result;
    return lastResult as Result;
  };
}

const pick = (source: object, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, (source as Record<string, unknown>)[name]]));

const sliceFields: readonly SliceField[] = [
  "data",
  "loader",
  "lastUpdated",
  "initialState",
  "infiniteEnd",
  "isInfiniteEnd",
  "httpErrorStatus",
];

type AnyQuery = Partial<SliceQuery<EndpointKey, string, unknown> & PathQuery<string, unknown>>;

function selectFields(
  storeState: Dashboard,
  { key, filter, requiredKey, query, initialLoaderState = false }: AnyQuery,
) {
  if (query) return { value: pick(storeState, [query.slice(1)])[query.slice(1)] };
  if (!key) return pick(storeState, requiredKey ?? []);
  const selectedSlice = getSliceAt(storeState[key], toPathInData(filter));
  const hasCompletedRequest = selectedSlice.initialState === false;
  const isLoading = selectedSlice.loader || (!hasCompletedRequest && initialLoaderState);
  return pick({ ...selectedSlice, initialState: !hasCompletedRequest, loader: isLoading }, requiredKey ?? sliceFields);
}

/**
 * Selects data from the store, like `useSelector` in Redux, and re-renders the component when this data changes. Never
 * sends a request.
 */
export function useQuery<Key extends EndpointKey, Field extends SliceField = SliceField, Default = undefined>(
  reducerName: ReducerName,
  options: SliceQuery<Key, Field, Default>,
): Pick<SelectedSlice<ResponseDataOf<Key> | Default>, Field>;
export function useQuery<Field extends keyof Dashboard>(
  reducerName: ReducerName,
  options: FieldsQuery<Field>,
): Pick<Dashboard, Field>;
export function useQuery<Field extends keyof Dashboard & string, Default = undefined>(
  reducerName: ReducerName,
  options: PathQuery<Field, Default>,
): NonNullable<Dashboard[Field]> | Default;
export function useQuery(_reducerName: ReducerName, options: AnyQuery): unknown {
  const [reuseResult] = useState(createResultCache);
  const result = useSyncExternalStore(subscribe, () => reuseResult(selectFields(getStoreState(), options)));
  if (options.query) return result.value ?? options.default;
  return "data" in result ? { ...result, data: result.data ?? options.default } : result;
}
