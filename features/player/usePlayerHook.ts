import { currentTrack, draggableQueueList } from "../../data/state/globalState";

/** Returns the current track and the queue. */
export const usePlayerHook = () => ({
  currentTrack: currentTrack.useValue(),
  formattedPlaylist: draggableQueueList.useValue(),
});
