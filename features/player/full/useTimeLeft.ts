import { formatTime } from "../../../data/utilities/durations";
import { sleepTimer } from "../sleepTimer";
import { useProgress } from "../useProgress";

/** What is left until the player falls asleep, as a clock; nothing while no timer is set. */
export function useTimeLeft() {
  const timer = sleepTimer.useValue();
  const { position, duration } = useProgress();
  if (!timer) return null;
  const left = timer.left ?? Math.max(0, duration - position) * 1000;
  return formatTime(left) ?? "00:00";
}
