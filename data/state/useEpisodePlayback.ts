import { useSyncExternalStore } from "react";

import { currentTrack, episodeToPlay, playbackState } from "./globalState";

/** "paused" is the episode in the player while nothing plays. "idle" is an episode that isn't in the player. */
type EpisodePlaybackState = "playing" | "loading" | "paused" | "idle";

function getEpisodePlaybackState(episodeId: string | undefined): EpisodePlaybackState {
  if (!episodeId) return "idle";
  if (episodeToPlay.get() === episodeId) return "loading";
  if (currentTrack.get().id !== episodeId) return "idle";
  const state = playbackState.get();
  if (state === "playing") return "playing";
  return state === "connecting" || state === "buffering" ? "loading" : "paused";
}

function subscribe(listener: () => void) {
  const unsubscribeFunctions = [currentTrack, episodeToPlay, playbackState].map((state) => state.subscribe(listener));
  return () => unsubscribeFunctions.forEach((unsubscribe) => unsubscribe());
}

/** Returns the playback state of an episode. Re-renders only the components of that episode. */
export const useEpisodePlayback = (episodeId: string | undefined) =>
  useSyncExternalStore(subscribe, () => getEpisodePlaybackState(episodeId));
