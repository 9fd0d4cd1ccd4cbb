import type { PlayerTrack } from "../../data/records/podcast";
import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { connectivity } from "../../platform/network/connectivity";
import { isWanted, type PlayerEvent } from "../../platform/sound/audioPlayer";
import { player } from "./player";
import { heardOf, reportProgress, showHeard } from "./progress";

/** Milliseconds between two notes of how far an episode has come. The player's news come each second. */
const INTERVAL = 4500;

/** The last note, while the episode plays. */
let noted: { id: string; at: number } | undefined;

/** For the next start, and for the reader's other devices. */
function note(track: PlayerTrack) {
  const { position } = player.getProgress();
  if (!position) return;
  noted = { id: track.id, at: Date.now() };
  if (track.alias) {
    const copy = JSON.stringify({ id: track.id, duration_played: position });
    deviceStorage.setItem("lastPlayedAudioMetadata", copy).catch(reportProblem);
  }
  const heard = { duration_played: heardOf(track) };
  if (connectivity.isOnline()) void reportProgress({ episode_id: track.id, ...heard });
  else showHeard({ episodeId: track.id, showId: track.showId }, heard);
}

/** Keeps how far the reader has heard the episode that plays, with a last word when it pauses, ends or fails. */
export function watchProgress({ type }: PlayerEvent) {
  const track = player.getActiveTrack();
  const isHeard = isWanted(player.getState());
  if (!track) return;
  if (type === "progress" && isHeard && (noted?.id !== track.id || Date.now() - noted.at >= INTERVAL)) note(track);
  if (type === "state" && !isHeard) {
    if (noted?.id === track.id) note(track);
    noted = undefined;
  }
}
