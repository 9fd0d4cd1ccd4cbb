import { currentTrack } from "../../data/state/globalState";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { formatTime } from "../../data/utilities/durations";
import { sleepTimer, startSleepTimer, stopSleepTimer } from "./sleepTimer";
import { changeSpeed, getPlaybackSpeed } from "./speed";
import { useProgress } from "./useProgress";

/** How fast the player goes, and when it falls asleep. */
export function useMainPlayerHook() {
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const timer = sleepTimer.useValue();
  const rest = useProgress(({ position, duration }) => (timer?.untilEndOf ? Math.max(0, duration - position) : 0));
  return {
    playBackSpeed: getPlaybackSpeed(axProfile),
    onChangePlayBackSpeed: changeSpeed,
    /** What is left until it pauses, as a clock; nothing while no timer is set. */
    formattedTime: timer && (formatTime(timer.remainingMs ?? rest * 1000) ?? "00:00"),
    /** Milliseconds, unless it is the end of the episode that counts. */
    onSubmitStartTimer({ isEndOfEpisode = false, time = 0 }) {
      const { id } = currentTrack.get();
      if (!isEndOfEpisode) startSleepTimer({ remainingMs: time });
      else if (id) startSleepTimer({ untilEndOf: id });
    },
    onCancelTimer: stopSleepTimer,
  };
}
