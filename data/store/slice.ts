import { updateIn, getIn, isPlainObject } from "./plainObject";

/** State of an endpoint, or of a record in its data. */
export interface EndpointSlice<Data = unknown> {
  data?: Data;
  /** A request is pending. */
  loader?: boolean;
  /** Time of the last response, in milliseconds. */
  lastUpdated?: number;
  /** False once the first request has completed. */
  initialState?: boolean;
  /** The list has no further pages. */
  infiniteEnd?: boolean;
  /** Same meaning as `infiniteEnd`. The store never sets this field itself; only a task's callback can. */
  isInfiniteEnd?: boolean;
  /**
   * The `refetchKey` for which the data was fetched, e.g. the language. Pages for another key aren't appended to the
   * list.
   */
  fetchedFor?: unknown;
  /** HTTP status of the last request if it failed; 0 if no response arrived. */
  failedWith?: number;
}

/** A record in the data of an endpoint. `loading.status` has the same value as `loader`. */
type SliceEntry = EndpointSlice & { loading: { status: boolean } };

export type EntryKey = string | number;
/** Key of a record in an endpoint's data, e.g. the id of a story. An array is a path to a nested record. */
export type EntryFilter = EntryKey | readonly EntryKey[];

export const toEntryPath = (filter: EntryFilter | undefined): readonly string[] =>
  filter === undefined ? [] : [filter].flat().map(String);

export function readSlice(slice: EndpointSlice | undefined, entryPath: readonly string[]): EndpointSlice {
  const record = entryPath.length ? getIn(slice?.data, entryPath) : slice;
  return isPlainObject(record) ? record : {};
}

/** Changes an endpoint's slice. If `path` isn't empty, only changes the record at this path in the slice's data. */
export function changeSlice(
  slice: EndpointSlice | undefined,
  entryPath: readonly string[],
  change: (slice: EndpointSlice) => EndpointSlice,
): EndpointSlice {
  if (!entryPath.length) return change(slice ?? {});
  const changeEntry = (): SliceEntry => {
    const record = change(readSlice(slice, entryPath));
    return { ...record, loading: { status: record.loader ?? false } };
  };
  return { ...slice, data: updateIn(slice?.data, entryPath, changeEntry) };
}
