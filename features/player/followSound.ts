import { MoEngage } from "../../data/engagement/MoEngage";
import { reportProblem } from "../../data/reportProblem";
import {
  currentTrack,
  isCheckedLastPlayed,
  isCurrentTrackChangeable,
  playbackState,
  showPlayer,
} from "../../data/state/shared";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { getDashboard } from "../../data/store/tree";
import { isWanted, type PlayerEvent } from "../../platform/sound/audioPlayer";
import { player } from "./player";
import { tellLastPlayed } from "./progress";
import { captureTrack, logEpisode } from "./reports";

const { PODCAST_PLAY, PODCAST_PAUSE } = MoEngage.Events;

/** What the phone played last, for each reader. */
function keepLastPlayed(track?: object) {
  const { id } = getDashboard().profile;
  if (id) deviceStorage.mergeItem("lastPlayedAudio", { [id]: track }).catch(reportProblem);
}

let lastTrack: string | undefined;

/** Every episode that comes to the front is noted once: here, by the backend and by those who count listeners. */
function noteTrack() {
  const track = currentTrack.get();
  if (track.id === lastTrack) return;
  lastTrack = track.id;
  if (!track.id) return;
  logEpisode("podcast_listeners", track);
  keepLastPlayed({ ...track, episode_id: track.id });
  void tellLastPlayed(track.id);
}

function followTrack() {
  const track = player.getActiveTrack();
  currentTrack.set(track ?? {});
  if (!track) keepLastPlayed();
  noteTrack();
}

let wasWanted = false;

function followState() {
  const state = player.getState();
  playbackState.set(state);
  isCurrentTrackChangeable.set(state !== "connecting");
  const isNowWanted = isWanted(state);
  if (isNowWanted === wasWanted) return;
  wasWanted = isNowWanted;
  if (state === "paused") captureTrack(PODCAST_PAUSE);
  if (!isNowWanted) return;
  captureTrack(PODCAST_PLAY);
  // Whatever sounds can be stopped in the app, also when it was started on the lock screen.
  if (!currentTrack.get().id) followTrack();
  isCheckedLastPlayed.set(true);
  showPlayer.set(true);
}

/** The app shows what the player does, wherever it was asked to. */
export function followSound({ type }: PlayerEvent) {
  if (type === "state") followState();
  if (type === "activeTrackChanged") followTrack();
}
