import { currentTrack, draggableQueueList } from "../../data/state/globalState";

export const usePlayerHook = () => ({
  currentTrack: currentTrack.useValue(),
  formattedPlaylist: draggableQueueList.useValue(),
});
