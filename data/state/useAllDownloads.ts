import { useSyncExternalStore } from "react";

import type { DownloadRecord } from "../records/podcast";
import { getStoreState, subscribe } from "../store/storeState";
import { isEqualExcept } from "../utilities/isEqualExcept";

let lastRecords: readonly DownloadRecord[] = [];

/**
 * Returns the same array while only the progress of a download changes, so that lists don't re-render. `useDownload`
 * returns the progress.
 */
function getDownloads() {
  const records = Object.values(getStoreState().downloads);
  if (
    records.length !== lastRecords.length ||
    !records.every((record, i) => isEqualExcept(record, lastRecords[i], ["task"]))
  )
    lastRecords = records;
  return lastRecords;
}

/** Returns finished and unfinished downloads, in the order in which they were started. */
export const useAllDownloads = () => useSyncExternalStore(subscribe, getDownloads);
