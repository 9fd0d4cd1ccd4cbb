import { createGlobalState } from "../../data/state/createGlobalState";
import { isPlayerModalOpened, showPlayer } from "../../data/state/globalState";
import { closeMiniPlayer } from "./miniPlayerVisibility";

/** True if the full player shows the episode's notes. */
const episodeNote = createGlobalState(false);

const open = (isOpen: boolean) => () => {
  episodeNote.set(false);
  isPlayerModalOpened.set(isOpen);
};
const operations = {
  onClosePlayer: closeMiniPlayer,
  onOpen: open(true),
  onClose: open(false),
  onOpenEpsiodeNote: () => episodeNote.set(true),
  onCloseEpsiodeNote: () => episodeNote.set(false),
};

/** Returns whether the mini player and the full player are open, and opens or closes them. */
export const useTogglePlayerHook = () => ({
  ...operations,
  showPlayer: showPlayer.useValue(),
  showMainPlayer: isPlayerModalOpened.useValue(),
  showEpisodeNote: episodeNote.useValue(),
});
