import type { EndpointKey } from "../endpoints";
import { applyStoreUpdates } from "./calls";
import type { ReducerTask } from "./mergePayload";
import { toEntryPath, readSlice, type EntryFilter } from "./slice";
import { getStoreState } from "./storeState";

interface SliceChange {
  /** Endpoint whose slice changes. */
  key: EndpointKey;
  /** Changes only this entry of the slice, e.g. the one for a story's id. */
  filter?: EntryFilter;
  /** Reducer task: describes how the data changes. */
  task: ReducerTask;
}

/**
 * Changes the data of endpoints that is already in the store. Skips endpoints without data, because the changed fields
 * alone would look like a complete response.
 */
export function applyToLoadedSlices(changes: readonly SliceChange[]) {
  const changesToLoadedSlices = changes.filter(
    ({ key, filter }) => readSlice(getStoreState()[key], toEntryPath(filter)).data !== undefined,
  );
  for (const { key, filter, task } of changesToLoadedSlices) applyStoreUpdates(key, { filter, task });
}
