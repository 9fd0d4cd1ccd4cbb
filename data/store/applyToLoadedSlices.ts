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

/** Changes what answers hold of one thing, wherever it is held. An answer that never came gets no half record. */
export function applyToLoadedSlices(changed: readonly SliceChange[]) {
  const loaded = changed.filter(
    ({ key, filter }) => readSlice(getDashboard()[key], toFilterPath(filter)).data !== undefined,
  );
  for (const { key, filter, task } of loaded) applyTasks(key, { filter, task });
}
