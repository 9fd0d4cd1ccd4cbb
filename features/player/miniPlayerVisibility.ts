import { reportProblem } from "../../data/reportProblem";
import { currentTrack, isCheckedLastPlayed, showPlayer } from "../../data/state/globalState";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { player } from "./player";
import { logPlayer } from "./playerAnalytics";

const saveIsOpen = (isOpen: boolean) =>
  void deviceStorage.setItem("is_mini_player_open", String(isOpen)).catch(reportProblem);

export function showMiniPlayer() {
  isCheckedLastPlayed.set(true);
  showPlayer.set(true);
  saveIsOpen(true);
}

/** The bar comes back as it was at the end of the last run, once the episode last played is settled. */
export async function restoreMiniPlayer() {
  if ((await deviceStorage.getItem("is_mini_player_open")) !== "true") return;
  showPlayer.set(true);
  logPlayer("miniplayer_open");
}

/** The episode pauses and nothing is current any more. The queue stays. */
export function closeMiniPlayer() {
  player.pause();
  currentTrack.set({});
  showPlayer.set(false);
  logPlayer("miniplayer_close");
  saveIsOpen(false);
}

/** Nothing is left to play. */
export function clearPlayer() {
  player.pause();
  player.setQueue([]);
}
