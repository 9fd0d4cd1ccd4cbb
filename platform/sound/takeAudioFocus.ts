let pausePrevious: (() => void) | undefined;

/** Call this when audio starts. Pauses the previous audio, and calls `pause` when other audio starts. */
export function takeAudioFocus(pause: () => void) {
  if (pausePrevious !== pause) pausePrevious?.();
  pausePrevious = pause;
}
