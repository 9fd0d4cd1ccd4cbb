import { createGlobalState } from "../../data/state/createGlobalState";
import { isPlayerModalOpened, showPlayer } from "../../data/state/globalState";
import { closeMiniPlayer } from "./miniPlayerVisibility";

/** The player shows the notes of its episode. */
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

/** Whether the bar and the player that it opens are there, and how they come and go. */
export const useTogglePlayerHook = () => ({
  ...operations,
  showPlayer: showPlayer.useValue(),
  showMainPlayer: isPlayerModalOpened.useValue(),
  showEpisodeNote: episodeNote.useValue(),
});
