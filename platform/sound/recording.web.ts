import type { openRecording as phoneSide } from "./recording";
import { takeOver } from "./takeOver";

const events = ["play", "playing", "pause", "waiting", "timeupdate", "durationchange", "seeked", "error"];

export const openRecording = (async (address, tell) => {
  const player = new Audio(address);
  const report = () =>
    tell({
      isPlaying: !player.paused && !player.error,
      isLoading: !player.paused && !player.error && player.readyState < HTMLMediaElement.HAVE_FUTURE_DATA,
      isFailed: Boolean(player.error),
      position: player.currentTime,
      duration: Number.isFinite(player.duration) ? player.duration : 0,
    });
  for (const event of events) player.addEventListener(event, report);
  player.addEventListener("ended", () => (player.currentTime = 0));
  const pause = () => player.pause();
  return {
    play() {
      takeOver(pause);
      player.play().catch(report);
    },
    pause,
    seek: (seconds) => void (player.currentTime = seconds),
    close() {
      for (const event of events) player.removeEventListener(event, report);
      player.pause();
      player.removeAttribute("src"); // ends the download
      player.load();
    },
  };
}) satisfies typeof phoneSide;
