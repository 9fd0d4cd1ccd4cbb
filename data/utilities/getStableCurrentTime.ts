let stableCurrentTime: number | undefined;

/**
 * Returns the current time for `getSnapshot` of `useSyncExternalStore`. React calls that function twice in a row and
 * expects equal results, so the time stays the same until the running synchronous code has finished.
 */
export function getStableCurrentTime() {
  if (stableCurrentTime === undefined) {
    stableCurrentTime = Date.now();
    void Promise.resolve().then(() => (stableCurrentTime = undefined));
  }
  return stableCurrentTime;
}
