import type { EndpointKey } from "../endpoints";
import type { ReducerTask } from "./applyReducerTask";
import { applyStoreUpdates } from "./calls";
import { toPathInData, getSliceAt, type ItemIdOrPath } from "./slice";
import { getStoreState } from "./storeState";

interface SliceChange {
  /** Endpoint whose slice changes. */
  key: EndpointKey;
  /** Filters by ID: only changes the data of the item with this ID, e.g. of one story. */
  filter?: ItemIdOrPath;
  /** Describes how the data changes. */
  task: ReducerTask;
}

/**
 * Changes the data of several endpoints in the store. Skips endpoints and items that haven't loaded yet, because the
 * changed fields alone would look like a complete response.
 */
export function applyToLoadedSlices(changes: readonly SliceChange[]) {
  const changesToLoadedSlices = changes.filter(
    ({ key, filter }) => getSliceAt(getStoreState()[key], toPathInData(filter)).data !== undefined,
  );
  for (const { key, filter, task } of changesToLoadedSlices) applyStoreUpdates(key, { filter, task });
}
