import { applyAudioMode } from "./audioMode";
import { takeAudioFocus } from "./takeAudioFocus";

export interface AudioClipState {
  isPlaying: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  /** In seconds. */
  position: number;
  /** In seconds. 0 until the duration is known. */
  duration: number;
}

export interface AudioClip {
  play(): void;
  pause(): void;
  seek(seconds: number): void;
  /** Stops playback and releases the player. The clip can't be used again. */
  close(): void;
}

/** Opens a single audio file and reports its state. Loads the code of `expo-audio` on first use. */
export async function openAudioClip(url: string, onChange: (state: AudioClipState) => void): Promise<AudioClip> {
  const { createAudioPlayer } = await import("expo-audio");
  await applyAudioMode();
  const player = createAudioPlayer(url, { updateInterval: 250 });
  player.addListener(
    "playbackStatusUpdate",
    ({ playing, isLoaded, isBuffering, currentTime, duration, didJustFinish, error }) => {
      if (didJustFinish) {
        player.pause();
        void player.seekTo(0);
      }
      onChange({
        isPlaying: playing && !didJustFinish,
        isLoading: !error && (!isLoaded || (isBuffering && !didJustFinish)),
        hasFailed: Boolean(error),
        position: didJustFinish ? 0 : currentTime,
        duration: Number.isFinite(duration) ? duration : 0,
      });
    },
  );
  let isOpen = true;
  const pause = () => isOpen && player.pause();
  return {
    play() {
      takeAudioFocus(pause);
      player.play();
    },
    pause,
    seek: (seconds) => void player.seekTo(seconds),
    close() {
      pause();
      isOpen = false;
      player.remove(); // only removes it from the module's list of players: `release` stops it
      player.release();
    },
  };
}
