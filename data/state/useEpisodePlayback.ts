import { useSyncExternalStore } from "react";

import { currentTrack, episodeToPlay, playbackState } from "./globalState";

/** If nothing plays, the current episode is "paused". All other episodes are "idle". */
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
  const unsubscribes = [currentTrack, episodeToPlay, playbackState].map((globalState) =>
    globalState.subscribe(listener),
  );
  return () => unsubscribes.forEach((unsubscribe) => unsubscribe());
}

/** Returns the playback state of an episode. Re-renders only the components of that episode. */
export const useEpisodePlayback = (episodeId: string | undefined) =>
  useSyncExternalStore(subscribe, () => getEpisodePlaybackState(episodeId));
