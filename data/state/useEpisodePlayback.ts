import { useSyncExternalStore } from "react";

import { currentTrack, episodeToPlay, playbackState } from "./globalState";

/** "paused" is the current episode while it is silent; any other one is "idle". */
type Playback = "playing" | "loading" | "paused" | "idle";

function getPlayback(episodeId: string | undefined): Playback {
  if (!episodeId) return "idle";
  if (episodeToPlay.get() === episodeId) return "loading";
  if (currentTrack.get().id !== episodeId) return "idle";
  const state = playbackState.get();
  if (state === "playing") return "playing";
  return state === "connecting" || state === "buffering" ? "loading" : "paused";
}

function subscribe(changed: () => void) {
  const stops = [currentTrack, episodeToPlay, playbackState].map((value) => value.subscribe(changed));
  return () => stops.forEach((stop) => stop());
}

/** What the player does with one episode. Only that episode's controls are drawn again when it changes. */
export const useEpisodePlayback = (episodeId: string | undefined) =>
  useSyncExternalStore(subscribe, () => getPlayback(episodeId));
