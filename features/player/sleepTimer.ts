import { createGlobalState } from "../../data/state/createGlobalState";
import { currentTrack } from "../../data/state/globalState";
import { isPlayingOrLoading, type PlayerEvent } from "../../platform/sound/audioPlayer";
import { player } from "./player";
import { logEpisode } from "./playerAnalytics";

/** What is left until the player pauses: milliseconds of playing, or the rest of one episode. */
export type SleepTimer =
  { remainingMs: number; untilEndOf?: undefined } | { untilEndOf: string; remainingMs?: undefined };

export const sleepTimer = createGlobalState<SleepTimer | null>(null);

/** When the time played was last measured. Nothing counts while the player is silent. */
let measuredAt: number | undefined;

export function startSleepTimer(timer: SleepTimer) {
  measuredAt = isPlayingOrLoading(player.getState()) ? performance.now() : undefined;
  sleepTimer.set(timer);
  logEpisode("podcast_sleep_timer_on", currentTrack.get(), timer.remainingMs ? { sleep_time: timer.remainingMs } : {});
}

export function stopSleepTimer() {
  sleepTimer.set(null);
  logEpisode("podcast_sleep_timer_off", currentTrack.get());
}

function expireSleepTimer() {
  sleepTimer.set(null);
  player.pause();
}

/** The player's news drive it, since a phone's own timers stand still while it is locked. */
export function updateSleepTimer({ type }: PlayerEvent) {
  const timer = sleepTimer.get();
  const isPlaying = isPlayingOrLoading(player.getState());
  const since = measuredAt;
  measuredAt = isPlaying ? performance.now() : undefined;
  if (!timer) return;
  if (type === "queueEnded") {
    if (timer.untilEndOf !== undefined) expireSleepTimer();
    else if (player.getQueue().length < 2) sleepTimer.set(null); // else those before it may follow
  }
  if (!isPlaying) return;
  if (timer.untilEndOf !== undefined) {
    if (player.getActiveTrack()?.id !== timer.untilEndOf) expireSleepTimer();
    return;
  }
  const left = timer.remainingMs - (since === undefined ? 0 : performance.now() - since);
  if (left > 0) sleepTimer.set({ remainingMs: left });
  else expireSleepTimer();
}
