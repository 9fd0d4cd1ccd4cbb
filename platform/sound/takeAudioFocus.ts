let silencePrevious: (() => void) | undefined;

/** For whatever begins to sound: it silences what sounded before, so that two voices are never heard at once. */
export function takeAudioFocus(silence: () => void) {
  if (silencePrevious !== silence) silencePrevious?.();
  silencePrevious = silence;
}
