/** Calls `callback` once per burst: `delayMs` after the last call, and every `maxDelayMs` while the burst lasts. */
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
