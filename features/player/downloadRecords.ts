import type { DownloadRecord, DownloadState } from "../../data/records/podcast";
import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { changeDashboard, getDashboard } from "../../data/store/tree";
import { loadDownloads } from "../../data/utilities/downloads";
import { lookUp } from "../../data/utilities/lookUp";
import { arrangePlayer, followPlaylist } from "./queue";

export const downloadOf = (episodeId: string) => lookUp(getDashboard().downloads, episodeId);

/** Changes one record, in the store at once and on the device as soon as it gets there. */
export function setDownload(episodeId: string, record: DownloadRecord | undefined, { isKept = true } = {}) {
  changeDashboard((dashboard) => {
    const { [episodeId]: _, ...others } = dashboard.downloads;
    // A known one keeps its place in the list.
    const downloads = record ? { ...dashboard.downloads, [episodeId]: record } : others;
    return { ...dashboard, downloads };
  });
  if (isKept) deviceStorage.mergeItem("idsToData", { [episodeId]: record }).catch(reportProblem);
}

/** How far a download has come. The device needs to know of its stages alone: the file says the rest. */
export function setDownloadState(episodeId: string, change: DownloadState) {
  const record = downloadOf(episodeId);
  if (!record) return;
  const isKept = change.state !== undefined && change.state !== record.task?.state;
  setDownload(episodeId, { ...record, task: { ...record.task, ...change } }, { isKept });
  if (isKept && change.state === "DONE") followFiles();
}

/** What has come to the device, or gone from it, is played from its new place. */
export function followFiles() {
  followPlaylist();
  arrangePlayer();
}

/**
 * How far the reader has heard an episode that lies on the device: also where nobody can be told. After the end of a
 * session it would pass for the next reader's.
 */
export function setDownloadHeard(episodeId: string, heard: Pick<DownloadRecord, "duration_played" | "is_marked">) {
  const record = downloadOf(episodeId);
  const heardBy = getDashboard().profile.id;
  if (record && heardBy) setDownload(episodeId, { ...record, ...heard, heardBy });
}

/** With a login the downloads are there again. What somebody else has heard of them is their own. */
export async function fillDownloads() {
  const reader = getDashboard().profile.id;
  const stored = await loadDownloads();
  const ownOf = (record: DownloadRecord) => {
    const { heardBy = reader, duration_played, is_marked, ...rest } = record;
    return heardBy === reader ? record : rest;
  };
  changeDashboard((dashboard) => {
    const records = Object.entries({ ...stored, ...dashboard.downloads });
    return { ...dashboard, downloads: Object.fromEntries(records.map(([id, record]) => [id, ownOf(record)])) };
  });
  followFiles();
}
