import { useSyncExternalStore } from "react";

import type { DownloadRecord } from "../records/podcast";
import { getDashboard, subscribe } from "../store/tree";

let last: readonly DownloadRecord[] = [];

/** Also a field that one of them lacks is a difference. */
const isSame = (one: DownloadRecord, other?: DownloadRecord) =>
  (Object.keys({ ...one, ...other }) as (keyof DownloadRecord)[]).every(
    (name) => name === "task" || Object.is(one[name], other?.[name]),
  );

/** How far a download has come is its own control's affair: for that no list is drawn again. */
function read() {
  const now = Object.values(getDashboard().downloads);
  if (now.length !== last.length || !now.every((record, i) => isSame(record, last[i]))) last = now;
  return last;
}

/** The episodes that are on the device, or on their way there, in the order in which they were asked for. */
export const useDownloadedEpisodes = () => useSyncExternalStore(subscribe, read);
