import type { PlayerTrack } from "../../data/records/podcast";
import { openAudioEngine, type Progress } from "../../platform/sound/audioEngine";
import { createAudioPlayer } from "../../platform/sound/audioPlayer";

/** Where an episode goes on: at its start, once it was heard to its end or marked. */
function getStartPosition({ duration, duration_played = 0, is_marked }: PlayerTrack) {
  return is_marked || duration_played === duration ? 0 : duration_played;
}

/** The app's one player of episodes. The code that makes a sound runs with the first play. */
export const player = createAudioPlayer<PlayerTrack>((emit) => openAudioEngine(emit), getStartPosition);

/** Where the current episode is. Until its sound has loaded, its length is what its record says. */
export function getCurrentProgress(): Progress {
  const progress = player.getProgress();
  return { ...progress, duration: progress.duration || player.getActiveTrack()?.duration || 0 };
}
