import type { openRecording as phoneSide } from "./recording";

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
  return {
    play: () => void player.play().catch(report),
    pause: () => player.pause(),
    seek: (seconds) => void (player.currentTime = seconds),
    close() {
      for (const event of events) player.removeEventListener(event, report);
      player.pause();
      player.removeAttribute("src"); // ends the download
      player.load();
    },
  };
}) satisfies typeof phoneSide;
