import { currentTrack, draggableQueueList } from "../../data/state/globalState";

/** What plays, and what comes after it. */
export const usePlayerHook = () => ({
  currentTrack: currentTrack.useValue(),
  formattedPlaylist: draggableQueueList.useValue(),
});
