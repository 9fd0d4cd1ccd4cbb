import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { connectivity } from "../../platform/network/connectivity";
import { isWanted, type PlayerEvent } from "../../platform/sound/audioPlayer";
import { player } from "./player";
import { heardOf, reportProgress, showHeard } from "./progress";
import { keepUntold, untold } from "./untold";

/** Milliseconds between two notes of how far an episode has come. The player's news come each second. */
const INTERVAL = 4500;

/** The last note, while the episode plays. */
let noted: { id: string; at: number } | undefined;

/** Keeps where the reader is: for the next start, and for their other devices. */
export async function noteProgress() {
  const track = player.getActiveTrack();
  const { position } = player.getProgress();
  if (!track || !position) return;
  const { id, showId, alias } = track;
  if (alias) {
    const copy = JSON.stringify({ id, duration_played: position });
    deviceStorage.setItem("lastPlayedAudioMetadata", copy).catch(reportProblem);
  }
  const duration_played = heardOf(track);
  keepUntold(id, duration_played);
  const isSettled = connectivity.isOnline() && (await reportProgress({ episode_id: id, duration_played }));
  // Nobody else tells the lists. By now the reader may have come further.
  if (!isSettled && untold.get(id) === duration_played) showHeard({ episodeId: id, showId }, { duration_played });
}

/** Keeps how far the reader has heard the episode that plays, with a last word when it pauses, ends or fails. */
export function watchProgress({ type }: PlayerEvent) {
  const track = player.getActiveTrack();
  if (!track) return;
  const isHeard = isWanted(player.getState());
  const isDue = noted?.id !== track.id || performance.now() - noted.at >= INTERVAL;
  if (type === "progress" && isHeard && isDue && player.getProgress().position) {
    noted = { id: track.id, at: performance.now() };
    void noteProgress();
  }
  if (type === "state" && !isHeard) {
    if (noted?.id === track.id) void noteProgress();
    noted = undefined;
  }
}
