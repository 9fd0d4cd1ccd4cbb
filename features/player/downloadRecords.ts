import type { DownloadRecord, DownloadState } from "../../data/records/podcast";
import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { changeDashboard, getDashboard } from "../../data/store/dashboardState";
import { loadDownloads } from "../../data/utilities/downloads";
import { lookUp } from "../../data/utilities/lookUp";
import { updatePlayerQueue, updateQueueFromStore } from "./queue";

export const getDownload = (episodeId: string) => lookUp(getDashboard().downloads, episodeId);

/** Changes one record, in the store at once and on the device as soon as it gets there. */
export function setDownload(episodeId: string, record: DownloadRecord | undefined, { shouldSave = true } = {}) {
  changeDashboard((dashboard) => {
    const { [episodeId]: _, ...others } = dashboard.downloads;
    // A known one keeps its place in the list.
    const downloads = record ? { ...dashboard.downloads, [episodeId]: record } : others;
    return { ...dashboard, downloads };
  });
  if (shouldSave) deviceStorage.mergeItem("idsToData", { [episodeId]: record }).catch(reportProblem);
}

/** How far a download has come. The device needs to know of its stages alone: the file says the rest. */
export function setDownloadState(episodeId: string, change: DownloadState) {
  const record = getDownload(episodeId);
  if (!record) return;
  const shouldSave = change.state !== undefined && change.state !== record.task?.state;
  setDownload(episodeId, { ...record, task: { ...record.task, ...change } }, { shouldSave });
  if (shouldSave && change.state === "DONE") updateTrackUrls();
}

/** What has come to the device, or gone from it, is played from its new place. */
export function updateTrackUrls() {
  updateQueueFromStore();
  updatePlayerQueue();
}

/**
 * How far the reader has heard an episode that lies on the device: also where nobody can be told. After the end of a
 * session it would pass for the next reader's.
 */
export function setDownloadProgress(
  episodeId: string,
  progress: Pick<DownloadRecord, "duration_played" | "is_marked">,
) {
  const record = getDownload(episodeId);
  const heardBy = getDashboard().profile.id;
  if (record && heardBy) setDownload(episodeId, { ...record, ...progress, heardBy });
}

/** With a login the downloads are there again. What somebody else has heard of them is their own. */
export async function restoreDownloads() {
  const userId = getDashboard().profile.id;
  const stored = await loadDownloads();
  const withoutForeignProgress = (record: DownloadRecord) => {
    const { heardBy = userId, duration_played, is_marked, ...rest } = record;
    return heardBy === userId ? record : rest;
  };
  changeDashboard((dashboard) => {
    const records = Object.entries({ ...stored, ...dashboard.downloads });
    return {
      ...dashboard,
      downloads: Object.fromEntries(records.map(([id, record]) => [id, withoutForeignProgress(record)])),
    };
  });
  updateTrackUrls();
}
