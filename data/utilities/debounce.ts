/**
 * Calls back once for a burst of calls: `wait` ms after the last one, and every `longest` ms while they go on.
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
