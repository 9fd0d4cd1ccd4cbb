import { currentTrack, draggableQueueList } from "../../data/state/shared";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";

/** What plays, and what comes after it. */
export function usePlayerHook() {
  const { loader } = useQuery(DASHBOARD_REDUCER, { key: "GET_PODCAST_PLAYLIST_API", requiredKey: ["loader"] });
  return {
    currentTrack: currentTrack.useValue(),
    formattedPlaylist: draggableQueueList.useValue(),
    playlistLoader: loader,
  };
}
