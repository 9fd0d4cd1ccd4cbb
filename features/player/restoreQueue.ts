import type { PlaylistEntry } from "../../data/records/podcast";
import { reportProblem } from "../../data/reportProblem";
import { readerNow } from "../../data/session/useReader";
import { isCheckedLastPlayed } from "../../data/state/shared";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { request } from "../../data/store/request";
import { getDashboard } from "../../data/store/tree";
import { playerTrackOf } from "../../data/utilities/downloads";
import { goOnDownloading } from "./downloadEpisodes";
import { fillDownloads } from "./downloadRecords";
import { player } from "./player";
import { loadPlaylist } from "./playlist";
import { followPlaylist, queuedTracks } from "./queue";
import { tellUntold } from "./tellUntold";
import { loadUntold } from "./untold";

/** The reader whose queue was asked for. */
let askedFor: unknown;
let isMissing = false;

/** What the phone noted of an episode is newer than what the backend knows. */
async function positionOf({ episode_id, duration_played = 0, duration }: Partial<PlaylistEntry>) {
  if (duration_played >= Math.floor(Number(duration) || 0) - 1) return 0;
  try {
    const noted = JSON.parse((await deviceStorage.getItem("lastPlayedAudioMetadata")) ?? "{}");
    return noted.id === episode_id ? Number(noted.duration_played) || 0 : duration_played;
  } catch {
    return duration_played;
  }
}

/** The episode last played stands where it was left, with the queue around it. */
function place(last: Partial<PlaylistEntry>, position: number) {
  const queue = queuedTracks();
  const { episode_id } = last;
  if (!episode_id) return player.setQueue(queue);
  const isQueued = queue.some(({ id }) => id === episode_id);
  const head = isQueued ? [] : [playerTrackOf({ id: episode_id, ...last, episode_id }, getDashboard().downloads)];
  player.setQueue([...head, ...queue], episode_id);
  void player.seek(position);
}

/**
 * With a login the reader's queue comes back, silent. What was played or queued meanwhile stays as it is. When it
 * fails, it is tried again once the connection is back, or when the reader looks for it. Before all else the backend
 * hears what it has missed.
 */
export async function restoreQueue({ isTriedAgain = false } = {}) {
  const reader = readerNow().isSignedIn ? getDashboard().profile.id : undefined;
  const isNew = reader !== askedFor;
  if (!isNew && !isTriedAgain) return;
  const isDue = isNew || isMissing;
  askedFor = reader;
  isMissing = false;
  if (reader === undefined) return;

  if (isNew) {
    await Promise.all([fillDownloads(), loadUntold().catch(reportProblem)]);
    goOnDownloading();
  }
  await tellUntold();
  if (!isDue || askedFor !== reader) return;
  const [answer] = await Promise.all([request("GET_LAST_PLAYED_EPISODE_API"), loadPlaylist()]);
  if (askedFor !== reader) return;
  isMissing = !answer.success || !getDashboard().GET_PODCAST_PLAYLIST_API?.data;
  if (isMissing) return;
  const last = answer.success?.data.data ?? {};
  const position = await positionOf(last);
  followPlaylist();
  if (!player.getActiveTrack()) place(last, position);
  isCheckedLastPlayed.set(true);
}

export function forgetQueue() {
  askedFor = undefined;
  player.pause();
  player.setQueue([]);
}
