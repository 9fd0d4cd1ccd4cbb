import { currentTrack } from "../../data/state/shared";
import { connectivity } from "../../platform/network/connectivity";
import { isWanted } from "../../platform/sound/audioPlayer";
import { moveTo } from "./moveTo";
import { canSound, playOrPause } from "./play";
import { player } from "./player";
import { logEpisode } from "./reports";

/** Goes to a second of the current episode. */
export async function goTo(position: number) {
  const { id } = currentTrack.get();
  if (id && (await canSound(id)) && currentTrack.get().id === id) await moveTo(position);
}

const controls = {
  /** Jumps ahead, or back, by some seconds. */
  async seekTo({ isIncrease = true, time = 15 } = {}) {
    const { position } = player.getProgress();
    await goTo(position + (isIncrease ? time : -time));
    logEpisode("podcast_seeked", currentTrack.get(), { position });
  },
  async onPlayPause() {
    const name = isWanted(player.getState()) ? "podcast_paused" : "podcast_resumed";
    await playOrPause();
    if (connectivity.isOnline()) logEpisode(name, currentTrack.get());
  },
};

/** The buttons of the player itself. */
export const useControllerHook = () => controls;
