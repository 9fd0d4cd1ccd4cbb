import { files } from "../../platform/storage/files";
import type { DownloadRecord, PlayerTrack, PlaylistEntry } from "../records/podcast";
import { deviceStorage } from "../storage/deviceStorage";
import { lookUp } from "./lookUp";

export type Downloads = Readonly<Record<string, DownloadRecord>>;

export async function loadDownloads(): Promise<Downloads> {
  let stored: Downloads;
  try {
    stored = JSON.parse((await deviceStorage.getItem("idsToData")) ?? "null") ?? {};
  } catch {
    return {};
  }
  return Object.fromEntries(
    Object.entries(stored).map(([id, record]) => [
      id,
      record.filePath ? { ...record, filePath: files.pathNow(record.filePath) } : record,
    ]),
  );
}

const finishedPath = (downloads: Downloads, episodeId: string | undefined) => {
  const record = lookUp(downloads, episodeId);
  return (record?.task?.state === "DONE" && record.filePath) || null;
};

export async function checkIfFileIsDownloaded({ episodeId }: { episodeId?: string }) {
  const filePath = finishedPath(await loadDownloads(), episodeId);
  const isDownloadedFile = filePath !== null && (await files.exists(filePath).catch(() => false));
  return { isDownloadedFile, filePath };
}

/** Does not wait until the file is gone. */
export function onDeleteFileFromStorage({ filepath }: { filepath?: string | null }) {
  if (!filepath) return;
  files.remove(filepath).catch(() => {
    // There was no such file.
  });
}

export async function convertPlaylistEpisodes(entries?: readonly PlaylistEntry[] | null): Promise<PlayerTrack[]> {
  const downloads = await loadDownloads();
  return (entries ?? []).map((entry) => {
    const filePath = finishedPath(downloads, entry.episode_id);
    return {
      ...entry,
      artist: entry.showTitle,
      artwork: entry.cover || entry.showCover,
      url: filePath ? `file://${filePath}` : entry.streamurl,
      duration: Number(entry.duration),
      id: entry.episode_id,
      playlistId: entry.id,
    };
  });
}
