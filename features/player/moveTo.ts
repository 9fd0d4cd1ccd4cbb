import { isWanted } from "../../platform/sound/audioPlayer";
import { player, progressNow } from "./player";
import { noteProgress } from "./watchProgress";

/** As good as 0, which would say that nothing was heard: that is never reported. */
const START = 0.001;

/** The reader chooses a place in the current episode. It is kept, also when they don't play on from there. */
export async function moveTo(position: number) {
  const { duration } = progressNow();
  const moved = player.seek(Math.max(START, Math.min(position, duration || position)));
  if (!isWanted(player.getState())) void noteProgress();
  await moved;
}
