let renderTime: number | undefined;

/**
 * Returns the current time for `getSnapshot` of `useSyncExternalStore`. React calls that function twice in a row and
 * expects equal results, so the time stays the same until the running synchronous code has finished.
 */
export function getRenderTime() {
  if (renderTime === undefined) {
    renderTime = Date.now();
    void Promise.resolve().then(() => (renderTime = undefined));
  }
  return renderTime;
}
