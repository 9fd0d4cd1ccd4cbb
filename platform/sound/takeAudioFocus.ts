let pausePreviousAudio: (() => void) | undefined;

/** Call this when audio starts. Pauses the previous audio, and calls `pause` when other audio starts. */
export function takeAudioFocus(pause: () => void) {
  if (pausePreviousAudio !== pause) pausePreviousAudio?.();
  pausePreviousAudio = pause;
}
