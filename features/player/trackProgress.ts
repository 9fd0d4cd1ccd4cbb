import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { connectivity } from "../../platform/network/connectivity";
import { isPlayingOrLoading, type PlayerEvent } from "../../platform/sound/audioPlayer";
import { player } from "./player";
import { getPlayedSeconds, sendProgress, updateProgressInStore } from "./progress";
import { addUnsyncedPosition, unsyncedPositions } from "./unsyncedPositions";

/** Milliseconds between saves. The player reports its progress every second. */
const SAVE_INTERVAL_MS = 4500;

/** Last save of the playing episode's position. Before the first save, `at` is the time when playback started. */
let lastSave: { id: string; at: number } | undefined;

/** Saves the playback position on the device and the server. */
export async function saveProgress() {
  const track = player.getActiveTrack();
  const { position } = player.getProgress();
  if (!track || !position) return;
  const { id, showId, alias } = track;
  if (alias) {
    const savedPosition = JSON.stringify({ id, duration_played: position });
    deviceStorage.setItem("lastPlayedAudioMetadata", savedPosition).catch(reportProblem);
  }
  const duration_played = getPlayedSeconds(track);
  addUnsyncedPosition(id, duration_played);
  const isSynced = connectivity.isOnline() && (await sendProgress({ episode_id: id, duration_played }));
  // A successful `sendProgress` also updates the store. If it fails, update the store here, unless the position has
  // changed during the request.
  if (!isSynced && unsyncedPositions.get(id) === duration_played)
    updateProgressInStore({ episodeId: id, showId }, { duration_played });
}

/** Saves the position regularly during playback, and when it pauses, ends or fails. */
export function trackProgress({ type }: PlayerEvent) {
  const track = player.getActiveTrack();
  if (!track) return;
  const isPlaying = isPlayingOrLoading(player.getState());
  if (type === "progress" && isPlaying && player.getProgress().position) {
    const now = performance.now();
    if (lastSave?.id !== track.id) {
      lastSave = { id: track.id, at: now }; // don't save the first position: the server may have a later one
    } else if (now - lastSave.at >= SAVE_INTERVAL_MS) {
      lastSave.at = now;
      void saveProgress();
    }
  }
  if (type === "state" && !isPlaying) {
    if (lastSave?.id === track.id) void saveProgress();
    lastSave = undefined;
  }
}
