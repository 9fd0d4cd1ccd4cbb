import type { DownloadRecord, PodcastEpisode } from "../../data/records/podcast";
import { currentTrack } from "../../data/state/shared";
import { errorToast, successToast } from "../../data/state/toasts";
import { request } from "../../data/store/request";
import { getDashboard } from "../../data/store/tree";
import { onDeleteFileFromStorage } from "../../data/utilities/downloads";
import { t } from "../../i18n/t";
import { connectivity } from "../../platform/network/connectivity";
import { forgetDownload, startDownload, type Download } from "../../platform/storage/downloads";
import { files } from "../../platform/storage/files";
import { checkStoragePermission } from "./checkStoragePermission";
import { downloadOf, followFiles, setDownload, setDownloadState } from "./downloadRecords";
import { logPlayer } from "./reports";
import { mayHear, openPaywall } from "./rights";

const running = new Map<string, Download>();
/** Of the whole: smaller steps aren't worth drawing. */
const STEP = 0.01;

/** From the address, for the phone's player: ".mp3" where it names none. */
function getExtensionFromUrl(url: string) {
  const name = url.split("?")[0]?.split("/").at(-1) ?? "";
  return `.${name.split(".").at(-1)?.replace(/\W/g, "") || "mp3"}`;
}

/** Downloads that have broken off, and how often since something last arrived. */
const broken = new Map<string, number>();
const MOST_TRIES = 3;
const PAUSE = 3000;

/** Why it is no use to try again, for a reader; nothing when the connection alone was lost. */
function reasonOf(error: unknown, tries: number) {
  const said = error instanceof Error ? `${error.name} ${error.message}` : "";
  if (/quota|space|ENOSPC/i.test(said)) return t("player:noSpace");
  if (/\b4\d\d\b/.test(said)) return t("player:notThere");
  return tries < MOST_TRIES ? undefined : t("player:brokenOff");
}

/** Without a connection it waits, and then goes on where it was. */
function run(id: string) {
  const record = downloadOf(id);
  if (!record?.url || !record.filePath || running.has(id)) return;
  if (!connectivity.isOnline()) return setDownloadState(id, { state: "PENDING" });
  let shown = 0;
  const download = startDownload(record.url, record.filePath, (arrived, inAll) => {
    const percent = inAll > 0 ? Math.min(1, arrived / inAll) : 0;
    const isFirst = downloadOf(id)?.task?.state === "PENDING";
    if (running.get(id) !== download || (!isFirst && percent < shown + STEP)) return;
    shown = percent;
    broken.delete(id);
    setDownloadState(id, { state: "DOWNLOADING", percent, total: inAll > 0 ? inAll : null });
  });
  running.set(id, download);
  void settle(id, download);
}

async function settle(id: string, download: Download) {
  try {
    const isComplete = await download.result;
    if (running.get(id) !== download) return;
    running.delete(id);
    if (isComplete) finish(id);
  } catch (error) {
    if (running.get(id) !== download) return;
    running.delete(id);
    // The sound breaks off before the phone knows that it is offline.
    const tries = connectivity.isOnline() ? (broken.get(id) ?? 0) + 1 : 0;
    const reason = reasonOf(error, tries);
    if (reason) {
      errorToast(reason);
      return discardDownload(id);
    }
    broken.set(id, tries);
    setDownloadState(id, { state: "PENDING" });
    setTimeout(() => downloadOf(id)?.task?.state === "PENDING" && run(id), PAUSE * tries);
  }
}

function finish(id: string) {
  setDownloadState(id, { state: "DONE", percent: 1 });
  if (currentTrack.get().id === id) successToast(t("messages:5"));
  logPlayer("podcast_download_completed", { id });
  void request("UPDATE_PODCAST_HISTORY_API", {
    filter: `download ${id}`,
    dontUpdateReducer: true,
    request: { payload: { episode_id: id, is_downloaded: true } },
  });
}

/** Its record goes first: the player has to leave the file. */
export function discardDownload(id: string) {
  const filePath = downloadOf(id)?.filePath;
  running.get(id)?.drop();
  running.delete(id);
  broken.delete(id);
  setDownload(id, undefined);
  followFiles();
  if (!filePath) return;
  void forgetDownload(filePath);
  onDeleteFileFromStorage({ filepath: filePath });
}

export interface DownloadRequest {
  id: string;
  /** The episode's stream. */
  url?: string;
  fileInfo: Partial<PodcastEpisode>;
  type?: string;
}

/** Takes an episode along. A second tap while it comes does nothing. */
export async function downloadEpisode({ id, url, fileInfo, type = "podcast" }: DownloadRequest) {
  if (downloadOf(id)) return;
  if (!url) return errorToast(t("player:notAvailable"));
  if (!(await checkStoragePermission(errorToast))) return errorToast(t("messages:18"));
  if (!mayHear(fileInfo)) return openPaywall(fileInfo);
  if (downloadOf(id)) return;

  const record: DownloadRecord = {
    ...fileInfo,
    id,
    url,
    // Id and address come from outside: they make a name, never a path.
    filePath: files.pathNow(id.replace(/[^\w-]/g, "_") + getExtensionFromUrl(url)),
    type,
    task: { id, state: "PENDING", percent: 0, total: null },
    downloadedAt: new Date().toISOString(),
    heardBy: getDashboard().profile.id,
  };
  setDownload(id, record);
  logPlayer("start_podcast_download", { id });
  run(id);
}

export async function pauseOrResumeDownload(id: string) {
  if (!(await checkStoragePermission(errorToast))) return;
  const state = downloadOf(id)?.task?.state;
  if (state === "DOWNLOADING") {
    running.get(id)?.hold();
    running.delete(id);
    setDownloadState(id, { state: "PAUSED" });
    logPlayer("pause_podcast_download", { id });
  } else if (state === "PAUSED") {
    setDownloadState(id, { state: "PENDING" });
    logPlayer("resume_podcast_download", { id });
    run(id);
  }
}

/** Tells whether the episode has left the device. The one that plays offline has nowhere else to come from. */
export function removeDownload(id: string) {
  if (!connectivity.isOnline() && currentTrack.get().id === id) {
    errorToast(t("player:playsOffline"));
    return false;
  }
  discardDownload(id);
  logPlayer("delete_podcast_download", { id });
  return true;
}

/** What was on its way goes on: with the connection, and after the app's end. */
export function goOnDownloading() {
  for (const [id, { task }] of Object.entries(getDashboard().downloads))
    if (task?.state === "PENDING" || task?.state === "DOWNLOADING") run(id);
}

export function holdDownloads() {
  for (const [id, download] of running) {
    download.hold();
    running.delete(id);
    setDownloadState(id, { state: "PENDING" });
  }
}
