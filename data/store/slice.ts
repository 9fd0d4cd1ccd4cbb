import { updateIn, getIn, isPlainObject } from "./plainObject";

/**
 * State of an endpoint in the store: the data of its last response, and the status of its requests. Calls with a
 * `filter`, e.g. the ID of a story, have a state of their own for each filter value, called an entry.
 */
export interface EndpointSlice<Data = unknown> {
  data?: Data;
  /** A request is pending. */
  loader?: boolean;
  /** Time of the last response, in milliseconds. */
  lastUpdated?: number;
  /** False once the first request has completed. */
  initialState?: boolean;
  /** Infinite scrolling has reached the end: the list has no further pages. */
  infiniteEnd?: boolean;
  /** Also means that the list has no further pages. Only the callback of a reducer task can set this field. */
  isInfiniteEnd?: boolean;
  /**
   * Value that `refetchKey` (an option of `useEndpoint`, e.g. the language) had when the data was fetched. If it has
   * changed, the next page isn't appended to the list, but replaces the list.
   */
  refetchKeyOfData?: unknown;
  /** HTTP status of the last request if it failed; 0 if no response arrived. */
  failedWith?: number;
}

/** Entry of a slice, e.g. for one story. `loading.status` has the same value as `loader`. */
type SliceEntry = EndpointSlice & { loading: { status: boolean } };

export type EntryKey = string | number;
/** Selects an entry of a slice by its key, e.g. the ID of a story. An array is the path to a nested entry. */
export type EntryFilter = EntryKey | readonly EntryKey[];

/** Returns the keys under which an entry is stored in the slice's data. Empty for the slice itself. */
export const toEntryPath = (filter: EntryFilter | undefined): readonly string[] =>
  filter === undefined ? [] : [filter].flat().map(String);

export function readSlice(slice: EndpointSlice | undefined, entryPath: readonly string[]): EndpointSlice {
  const entry = entryPath.length ? getIn(slice?.data, entryPath) : slice;
  return isPlainObject(entry) ? entry : {};
}

/** Changes an endpoint's slice. If `entryPath` isn't empty, only changes the entry at this path. */
export function changeSlice(
  slice: EndpointSlice | undefined,
  entryPath: readonly string[],
  change: (slice: EndpointSlice) => EndpointSlice,
): EndpointSlice {
  if (!entryPath.length) return change(slice ?? {});
  const changeEntry = (): SliceEntry => {
    const entry = change(readSlice(slice, entryPath));
    return { ...entry, loading: { status: entry.loader ?? false } };
  };
  return { ...slice, data: updateIn(slice?.data, entryPath, changeEntry) };
}
