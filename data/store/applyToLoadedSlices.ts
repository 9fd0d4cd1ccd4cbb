import type { EndpointKey } from "../endpoints";
import { applyTasks } from "./calls";
import { getDashboard } from "./dashboardState";
import type { ReducerTask } from "./mergeTask";
import { toFilterPath, readSlice, type Filter } from "./slice";

interface SliceChange {
  key: EndpointKey;
  filter?: Filter;
  task: ReducerTask;
}

/** Applies changes to the slices that have data. The others stay empty, so that no partial record is rendered. */
export function applyToLoadedSlices(changes: readonly SliceChange[]) {
  const loadedChanges = changes.filter(
    ({ key, filter }) => readSlice(getDashboard()[key], toFilterPath(filter)).data !== undefined,
  );
  for (const { key, filter, task } of loadedChanges) applyTasks(key, { filter, task });
}
