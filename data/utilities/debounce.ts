/**
 * Returns a function that postpones `callback` until there have been no calls for `delayMs`. If calls keep coming,
 * `callback` runs every `maxDelayMs`.
 */
export function debounce(callback: () => void, delayMs: number, maxDelayMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let firstCallAt = 0;

  return () => {
    const now = Date.now();
    if (timer === undefined) firstCallAt = now;
    clearTimeout(timer);
    timer = setTimeout(
      () => {
        timer = undefined;
        callback();
      },
      Math.max(0, Math.min(delayMs, firstCallAt + maxDelayMs - now)),
    );
  };
}
