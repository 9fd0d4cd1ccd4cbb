import { MoEngage } from "../../data/engagement/MoEngage";
import { playerReset } from "../../data/session/moments";
import { errorToast } from "../../data/state/toasts";
import { subscribe } from "../../data/store/tree";
import { t } from "../../i18n/t";
import { connectivity } from "../../platform/network/connectivity";
import { isWanted, type PlayerEvent } from "../../platform/sound/audioPlayer";
import { discardDownload, goOnDownloading, holdDownloads } from "./downloadEpisodes";
import { finishEpisodes } from "./finishEpisode";
import { followSound } from "./followSound";
import { player } from "./player";
import { followPlaylist } from "./queue";
import { answerControls } from "./remoteControls";
import { forgetQueue, restoreQueue } from "./restoreQueue";
import { watchSleepTimer } from "./sleepTimer";
import { followSpeed } from "./speed";
import { watchProgress } from "./watchProgress";

/** A file may have gone from the device: then its stream goes on. What can't be heard at all says so. */
function reportError(event: PlayerEvent) {
  if (event.type !== "error") return;
  MoEngage.captureEvent(MoEngage.Events.PLAYBACK_ERROR, { message: event.message, error: JSON.stringify(event) });
  const track = player.getActiveTrack();
  const isFile = track?.url?.startsWith("file://");
  if (track && isFile) discardDownload(track.id);
  if (isFile && connectivity.isOnline()) {
    player.play();
  } else errorToast(t(isFile ? "messages:10" : "player:notAvailable"));
}

function followConnection() {
  if (connectivity.isOnline()) {
    void restoreQueue({ isTriedAgain: true });
    return goOnDownloading();
  }
  holdDownloads();
  const isOnDevice = player.getActiveTrack()?.url?.startsWith("file://");
  if (isWanted(player.getState()) && !isOnDevice) player.pause();
}

function followStore() {
  followPlaylist();
  followSpeed();
  void restoreQueue();
}

let isAttended = false;

/**
 * What goes with the sound, whatever screen is shown and also while the phone is locked. It begins with the first
 * play, with a look at the queue, or once the front page stands, and lasts as long as the process.
 */
export function attendPlayer() {
  if (isAttended) return;
  isAttended = true;
  const duties = [watchSleepTimer, watchProgress, finishEpisodes, followSound, answerControls, reportError];
  for (const duty of duties) player.subscribe(duty);
  connectivity.subscribe(followConnection);
  subscribe(followStore);
  playerReset.add(() => {
    holdDownloads();
    forgetQueue();
  });
  followStore();
}
