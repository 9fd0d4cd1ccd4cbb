import type { openAudioClip as native } from "./openAudioClip";
import { takeAudioFocus } from "./takeAudioFocus";

const stateEvents = ["play", "playing", "pause", "waiting", "timeupdate", "durationchange", "seeked", "error"];

export const openAudioClip = (async (url, onChange) => {
  const player = new Audio(url);
  const reportState = () =>
    onChange({
      isPlaying: !player.paused && !player.error,
      isLoading: !player.paused && !player.error && player.readyState < HTMLMediaElement.HAVE_FUTURE_DATA,
      hasFailed: Boolean(player.error),
      position: player.currentTime,
      duration: Number.isFinite(player.duration) ? player.duration : 0,
    });
  for (const event of stateEvents) player.addEventListener(event, reportState);
  player.addEventListener("ended", () => (player.currentTime = 0));
  const pause = () => player.pause();
  return {
    play() {
      takeAudioFocus(pause);
      player.play().catch(reportState);
    },
    pause,
    seek: (seconds) => void (player.currentTime = seconds),
    close() {
      for (const event of stateEvents) player.removeEventListener(event, reportState);
      player.pause();
      player.removeAttribute("src"); // cancels the download
      player.load();
    },
  };
}) satisfies typeof native;
