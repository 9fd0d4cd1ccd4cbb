import { currentTrack } from "../../data/state/shared";
import { sharedValue } from "../../data/state/sharedValue";
import { isWanted, type PlayerEvent } from "../../platform/sound/audioPlayer";
import { player } from "./player";
import { logEpisode } from "./reports";

/** What is left until the player pauses: milliseconds of playing, or the rest of one episode. */
export type SleepTimer = { left: number; untilEndOf?: undefined } | { untilEndOf: string; left?: undefined };

export const sleepTimer = sharedValue<SleepTimer | null>(null);

/** When the time played was last measured. Nothing counts while the player is silent. */
let measuredAt: number | undefined;

export function startSleepTimer(timer: SleepTimer) {
  measuredAt = isWanted(player.getState()) ? performance.now() : undefined;
  sleepTimer.set(timer);
  logEpisode("podcast_sleep_timer_on", currentTrack.get(), timer.left ? { sleep_time: timer.left } : {});
}

export function stopSleepTimer() {
  sleepTimer.set(null);
  logEpisode("podcast_sleep_timer_off", currentTrack.get());
}

function fallAsleep() {
  sleepTimer.set(null);
  player.pause();
}

/** The player's news drive it, since a phone's own timers stand still while it is locked. */
export function watchSleepTimer({ type }: PlayerEvent) {
  const timer = sleepTimer.get();
  const isHeard = isWanted(player.getState());
  const since = measuredAt;
  measuredAt = isHeard ? performance.now() : undefined;
  if (!timer) return;
  if (type === "queueEnded") {
    if (timer.untilEndOf !== undefined) fallAsleep();
    else if (player.getQueue().length < 2) sleepTimer.set(null); // else those before it may follow
  }
  if (!isHeard) return;
  if (timer.untilEndOf !== undefined) {
    if (player.getActiveTrack()?.id !== timer.untilEndOf) fallAsleep();
    return;
  }
  const left = timer.left - (since === undefined ? 0 : performance.now() - since);
  if (left > 0) sleepTimer.set({ left });
  else fallAsleep();
}
