let silenceLast: (() => void) | undefined;

/** For whatever begins to sound: it silences what sounded before, so that two voices are never heard at once. */
export function takeOver(silence: () => void) {
  if (silenceLast !== silence) silenceLast?.();
  silenceLast = silence;
}
