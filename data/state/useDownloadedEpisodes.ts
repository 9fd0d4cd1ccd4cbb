import { useSyncExternalStore } from "react";

import type { DownloadRecord } from "../records/podcast";
import { getDashboard, subscribe } from "../store/dashboardState";
import { isEqualExcept } from "../utilities/isEqualExcept";

let last: readonly DownloadRecord[] = [];

/** How far a download has come is its own control's affair: for that no list is drawn again. */
function read() {
  const now = Object.values(getDashboard().downloads);
  if (now.length !== last.length || !now.every((record, i) => isEqualExcept(record, last[i], ["task"]))) last = now;
  return last;
}

/** The episodes that are on the device, or on their way there, in the order in which they were asked for. */
export const useDownloadedEpisodes = () => useSyncExternalStore(subscribe, read);
