import { useSyncExternalStore } from "react";

import type { DownloadRecord } from "../records/podcast";
import { getDashboard, subscribe } from "../store/dashboardState";
import { isEqualExcept } from "../utilities/isEqualExcept";

let lastRecords: readonly DownloadRecord[] = [];

/** How far a download has come is its own control's affair: for that no list is drawn again. */
function getRecords() {
  const records = Object.values(getDashboard().downloads);
  if (
    records.length !== lastRecords.length ||
    !records.every((record, i) => isEqualExcept(record, lastRecords[i], ["task"]))
  )
    lastRecords = records;
  return lastRecords;
}

/** The episodes that are on the device, or on their way there, in the order in which they were asked for. */
export const useDownloadedEpisodes = () => useSyncExternalStore(subscribe, getRecords);
