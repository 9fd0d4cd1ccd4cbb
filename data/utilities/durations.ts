const padToTwoDigits = (value: number) => String(value).padStart(2, "0");

/** Converts seconds to hours, minutes and seconds. Leaves out full days: 25 hours become 1 hour. */
function toClockParts(totalSeconds: number) {
  const seconds = Math.floor(totalSeconds);
  return {
    hours: Math.floor(seconds / 3600) % 24,
    minutes: padToTwoDigits(Math.floor(seconds / 60) % 60),
    seconds: padToTwoDigits(seconds % 60),
  };
}

/** Formats a duration in milliseconds as "01:05", or as "01:00:00" from one hour on. */
export function formatTime(milliseconds?: number | null) {
  if (!milliseconds || !(milliseconds > 0)) return null;
  const { hours, minutes, seconds } = toClockParts(milliseconds / 1000);
  return milliseconds < 3_600_000 ? `${minutes}:${seconds}` : `${padToTwoDigits(hours)}:${minutes}:${seconds}`;
}

/** Formats a duration in seconds as "1h 02m" or "02m 05s". */
export function formatDuration(duration?: number | string | null) {
  const totalSeconds = Number(duration);
  if (!(totalSeconds > 0)) return "";
  const { hours, minutes, seconds } = toClockParts(totalSeconds);
  if (hours > 0) return `${hours}h ${minutes}m`;
  return seconds === "00" ? `${minutes}m` : `${minutes}m ${seconds}s`;
}
