import { currentTrack } from "../../data/state/shared";
import { connectivity } from "../../platform/network/connectivity";
import { isWanted } from "../../platform/sound/audioPlayer";
import { canSound, playOrPause } from "./play";
import { player } from "./player";
import { logEpisode } from "./reports";

/** The play button of the player itself. */
export async function onPlayPause() {
  const name = isWanted(player.getState()) ? "podcast_paused" : "podcast_resumed";
  await playOrPause();
  if (connectivity.isOnline()) logEpisode(name, currentTrack.get());
}

/** Goes to a second of the current episode. */
export async function seekTo(position: number) {
  const { id } = currentTrack.get();
  if (id && (await canSound(id)) && currentTrack.get().id === id) await player.seek(position);
}

/** Jumps ahead, or back, by some seconds. */
export async function jump(seconds: number) {
  const { position, duration } = player.getProgress();
  await seekTo(Math.max(0, Math.min(position + seconds, duration)));
  logEpisode("podcast_seeked", currentTrack.get(), { position });
}
