import { useSyncExternalStore } from "react";

import { player } from "./player";

/** How far the current episode has come, each second: only what shows it should ask. */
export function useProgress() {
  const { position, duration, buffered } = useSyncExternalStore(player.subscribe, player.getProgress);
  const track = player.getActiveTrack();
  // Until the sound has loaded, its length is what its record says.
  return { position, buffered, duration: duration || track?.duration || 0 };
}
