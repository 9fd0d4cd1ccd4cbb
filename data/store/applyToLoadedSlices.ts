import type { EndpointKey } from "../endpoints";
import type { ReducerTask } from "./applyReducerTask";
import { applyStoreUpdates } from "./calls";
import { toPathInData, getSliceAt, type KeysInData } from "./slice";
import { getStoreState } from "./storeState";

interface SliceChange {
  /** Endpoint whose slice changes. */
  key: EndpointKey;
  /** The ID of the item to change, e.g. of a story, if the endpoint has a separate slice for each item. */
  filter?: KeysInData;
  /** Reducer task: describes how the data changes. */
  task: ReducerTask;
}

/**
 * Changes the data of endpoints that is already in the store. Skips endpoints without data, because the changed fields
 * alone would look like a complete response.
 */
export function applyToLoadedSlices(changes: readonly SliceChange[]) {
  const changesToLoadedSlices = changes.filter(
    ({ key, filter }) => getSliceAt(getStoreState()[key], toPathInData(filter)).data !== undefined,
  );
  for (const { key, filter, task } of changesToLoadedSlices) applyStoreUpdates(key, { filter, task });
}
