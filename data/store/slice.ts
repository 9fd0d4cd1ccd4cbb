import { updateIn, getIn, isPlainObject } from "./plainObject";

/** What the tree holds of one endpoint key, or of one key and filter. */
export interface EndpointSlice<Data = unknown> {
  data?: Data;
  /** A call is running. */
  loader?: boolean;
  /** When the last answer arrived; absent before the first. */
  lastUpdated?: number;
  /** False once a first call has ended. */
  initialState?: boolean;
  /** The last page of a list was shorter than a whole one. */
  infiniteEnd?: boolean;
  isInfiniteEnd?: boolean;
  /** What the data was asked for: a list of another language, say, or of another search isn't gone on with. */
  fetchedFor?: unknown;
  /** The last call failed: with this HTTP status, or with 0 when no answer came. */
  failedWith?: number;
}

/** Read without a filter, a record also tells whether it loads under `loading.status`. */
type FilteredSlice = EndpointSlice & { loading: { status: boolean } };

export type FilterValue = string | number;
export type Filter = FilterValue | readonly FilterValue[];

export const toFilterPath = (filter: Filter | undefined): readonly string[] =>
  filter === undefined ? [] : [filter].flat().map(String);

export function readSlice(slice: EndpointSlice | undefined, path: readonly string[]): EndpointSlice {
  const record = path.length ? getIn(slice?.data, path) : slice;
  return isPlainObject(record) ? record : {};
}

/** Changes a key's slice, or the record that it holds for a filter. */
export function changeSlice(
  slice: EndpointSlice | undefined,
  path: readonly string[],
  change: (slice: EndpointSlice) => EndpointSlice,
): EndpointSlice {
  if (!path.length) return change(slice ?? {});
  const changeRecord = (): FilteredSlice => {
    const record = change(readSlice(slice, path));
    return { ...record, loading: { status: record.loader ?? false } };
  };
  return { ...slice, data: updateIn(slice?.data, path, changeRecord) };
}
