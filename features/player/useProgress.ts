import { useSyncExternalStore } from "react";

import type { Progress } from "../../platform/sound/audioEngine";
import { player } from "./player";

function progress(): Progress {
  const heard = player.getProgress();
  // Until the sound has loaded, its length is what its record says.
  return { ...heard, duration: heard.duration || player.getActiveTrack()?.duration || 0 };
}

/** One number of how far the current episode has come. Who asks for it is drawn again only when it changes. */
export const useProgress = (read: (progress: Progress) => number) =>
  useSyncExternalStore(player.subscribe, () => read(progress()));
