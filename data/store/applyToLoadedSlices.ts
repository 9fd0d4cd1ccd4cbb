import type { EndpointKey } from "../endpoints";
import { applyStoreUpdates } from "./calls";
import type { ReducerTask } from "./mergePayload";
import { toEntryPath, readSlice, type EntryFilter } from "./slice";
import { getStoreState } from "./storeState";

interface SliceChange {
  key: EndpointKey;
  filter?: EntryFilter;
  task: ReducerTask;
}

/**
 * Applies changes to the slices that have data. Skips slices without data, because the changed fields alone would look
 * like a complete response.
 */
export function applyToLoadedSlices(changes: readonly SliceChange[]) {
  const changesToLoadedSlices = changes.filter(
    ({ key, filter }) => readSlice(getStoreState()[key], toEntryPath(filter)).data !== undefined,
  );
  for (const { key, filter, task } of changesToLoadedSlices) applyStoreUpdates(key, { filter, task });
}
