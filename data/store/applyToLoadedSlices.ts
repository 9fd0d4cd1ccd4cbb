import type { EndpointKey } from "../endpoints";
import { applyTasks } from "./calls";
import type { ReducerTask } from "./mergePayload";
import { toFilterPath, readSlice, type Filter } from "./slice";
import { getStoreState } from "./storeState";

interface SliceChange {
  key: EndpointKey;
  filter?: Filter;
  task: ReducerTask;
}

/**
 * Applies changes to the slices that have data. Skips slices without data, because the changed fields alone would look
 * like a complete response.
 */
export function applyToLoadedSlices(changes: readonly SliceChange[]) {
  const changesToLoadedSlices = changes.filter(
    ({ key, filter }) => readSlice(getStoreState()[key], toFilterPath(filter)).data !== undefined,
  );
  for (const { key, filter, task } of changesToLoadedSlices) applyTasks(key, { filter, task });
}
