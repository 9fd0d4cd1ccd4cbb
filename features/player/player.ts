import type { PlayerTrack } from "../../data/records/podcast";
import { createAudioPlayer } from "../../platform/sound/audioPlayer";

/** Where an episode goes on: at its start, once it was heard to its end or marked. */
function startOf({ duration, duration_played = 0, is_marked }: PlayerTrack) {
  return is_marked || duration_played === duration ? 0 : duration_played;
}

/** The app's one player of episodes. */
export const player = createAudioPlayer<PlayerTrack>(async (tell) => {
  const { openAudioEngine } = await import("../../platform/sound/audioEngine");
  return openAudioEngine(tell);
}, startOf);
